import { handleRemoteFailure } from '@zq/components';
import { RemoteData, RemoteField, computedFor } from '@zq/core';
import { actionBound, computed, makeObservable, observable, reaction } from 'mobx';
import { BookedList } from './BookedList';
import { updateOperation, type CategorieChoisie } from './categories';
import { changeOperation, changePointage } from './changeInPlace';
import { loadCharacteristics } from './characteristics/loadCharacteristics';
import { getRecapitulatifType, toRecap } from './characteristics/recap';
import type { CharacteristicsAnswer } from './characteristics/records';
import {
  mapOperationDTOtoOperationModel,
  mapOperationFutureDTOtoOperationModel,
  mapOperationsSectionByDate,
} from './models';
import type {
  OperationCouranteDTO,
  OperationsCourantesAnswer,
  OperationsFuturesAnswer,
  RefundOperationsAnswer,
  Tag,
} from './records';
import { OperationsSearch } from './search/OperationsSearch';
import { fetchOperations, fetchRefundOperations } from './services';

type Donnees<Booked extends boolean> = (Booked extends true
  ? OperationsCourantesAnswer
  : OperationsFuturesAnswer)['donnees'];

/** The operations of the one account that is being viewed, and the state of their search. */
export class OperationsStore extends OperationsSearch {
  /** Technical id of the account being viewed. */
  currentIdPrestationTechnique: string | undefined = undefined;

  private readonly booked = new BookedList();
  private readonly future = new RemoteField<OperationsFuturesAnswer>();
  private readonly refunds = new RemoteField<RefundOperationsAnswer>();
  private readonly characteristics = new RemoteField<CharacteristicsAnswer>();

  constructor() {
    super();
    makeObservable(this, {
      currentIdPrestationTechnique: observable,
      operationsFutureSectionByDate: computed,
      setActivePrestation: actionBound,
      updateCategorieOfOneCurrentOperation: actionBound,
      updateTagOfOneCurrentOperation: actionBound,
      updateTagsOfOneCurrentOperation: actionBound,
      updatePointageOperationsList: actionBound,
      resetOperations: actionBound,
      reset: actionBound,
    });
    reaction(() => this.remoteCurrentOperationsList, handleRemoteFailure);
    reaction(() => this.remoteFutureOperationsList, handleRemoteFailure);
  }

  get remoteCurrentOperationsList(): RemoteData<OperationsCourantesAnswer> {
    return this.booked.data;
  }

  get remoteFutureOperationsList(): RemoteData<OperationsFuturesAnswer> {
    return this.future.data;
  }

  get remoteRefundOperations(): RemoteData<RefundOperationsAnswer> {
    return this.refunds.data;
  }

  get remoteAccountCharacteristic(): RemoteData<CharacteristicsAnswer> {
    return this.characteristics.data;
  }

  /** The next batch of booked operations is under way. */
  get isOperationsListRefreshing(): boolean {
    return this.booked.isExtending;
  }

  get operationsSectionByDate() {
    return mapOperationsSectionByDate(
      this.getCurrentOperationsList(),
      'dateOpe',
      mapOperationDTOtoOperationModel,
    );
  }

  get operationsFutureSectionByDate() {
    return mapOperationsSectionByDate(
      this.getFutureOperationsList(),
      'dateEcheance',
      mapOperationFutureDTOtoOperationModel,
    );
  }

  /** One member of the booked or of the future answer, once it is there. */
  getFromRemoteOperationsList<Booked extends boolean, Field extends keyof Donnees<Booked>>(
    field: Field,
    booked: Booked,
  ): Donnees<Booked>[Field] | null {
    const answer: RemoteData<{ donnees: object }> = booked ? this.booked.data : this.future.data;
    return RemoteData.isSuccess(answer) ? (answer.value.donnees as Donnees<Booked>)[field] : null;
  }

  getCurrentOperationsList() {
    return this.getFromRemoteOperationsList('operations', true)?.operations;
  }

  getFutureOperationsList() {
    return this.getFromRemoteOperationsList('operations', false)?.operations;
  }

  getDevise(booked: boolean) {
    return this.getFromRemoteOperationsList('devise', booked);
  }

  /** Another account than before: nothing of the former one stays, nor what was searched for there. */
  setActivePrestation(account: string): void {
    if (account !== this.currentIdPrestationTechnique) {
      if (this.booked.isAskedFor) {
        this.resetSearch();
      }
      this.resetOperations();
    }
    this.currentIdPrestationTechnique = account;
  }

  fetchOperationsDetail = async (account: string, booked: boolean): Promise<void> => {
    this.booked.refreshDisabled.set(account, false);
    if (booked) {
      await this.booked.load(account);
    } else {
      await this.future.load(() => fetchOperations(account, false, false));
    }
  };

  fetchOperationsSearch = (account: string, label: string): Promise<void> => this.booked.load(account, label);

  /** Adds the next batch of booked operations, until one comes empty. */
  updateCurrentOperationsList = (): Promise<void> => this.booked.extend();

  /** What has become of a change whose answer got lost, only the bank's list tells. */
  readAnew = (): Promise<void> => this.booked.readAnew();

  /** The bank names the account by its id for phones here. */
  fetchRefundOperations = async (idTechniquePourMobile: string): Promise<void> => {
    await this.refunds.load(() => fetchRefundOperations(idTechniquePourMobile));
  };

  /** Of any account: which one is being viewed does not matter here. */
  fetchCharacteristicAccount = async (account: string): Promise<void> => {
    await this.characteristics.load(() => loadCharacteristics(account));
  };

  resetAccountCharacteristic = (): void => this.characteristics.reset();

  readonly getRecapitulatifType = getRecapitulatifType;

  /** The characteristics in words; null until they are there, and for products of which the bank tells nothing. */
  readonly getEnrichDataRecap = computedFor((produit?: string, typePrestation?: string) => {
    const answer = this.remoteAccountCharacteristic;
    return RemoteData.isSuccess(answer) ? toRecap(answer.value.donnees, produit, typePrestation) : null;
  });

  updateCategorieOfOneCurrentOperation(idOpe: string, categorie: CategorieChoisie): void {
    this.changeOperation(idOpe, (operation) => updateOperation(operation, categorie));
  }

  updateTagOfOneCurrentOperation(idOpe: string, pointed: boolean): void {
    this.changeOperation(idOpe, (operation) => {
      operation.tagged = pointed;
    });
  }

  updateTagsOfOneCurrentOperation(idOpe: string, tags: Tag[]): void {
    this.changeOperation(idOpe, (operation) => {
      operation.tags = tags;
    });
  }

  updatePointageOperationsList(pointed: ReadonlyMap<string, boolean>, inAggregates = false): void {
    this.booked.change((records) => changePointage(records, pointed, inAggregates));
  }

  resetOperations(): void {
    this.booked.reset();
    this.booked.refreshDisabled.clear();
    this.future.reset();
    this.refunds.reset();
    this.characteristics.reset();
    this.currentIdPrestationTechnique = undefined;
  }

  reset(): void {
    this.resetOperations();
    this.resetSearch();
  }

  /** Before the account is known there is nothing to search in: its first load will ask for the label. */
  protected showOperations(label: string): void {
    const account = this.currentIdPrestationTechnique;
    if (account) {
      void (label ? this.fetchOperationsSearch(account, label) : this.fetchOperationsDetail(account, true));
    }
  }

  protected forgetBooked(): void {
    this.booked.reset();
  }

  private changeOperation(idOpe: string, change: (operation: OperationCouranteDTO) => void): void {
    this.booked.change((records) => changeOperation(records, idOpe, change));
  }
}
