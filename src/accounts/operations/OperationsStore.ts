import { handleRemoteFailure } from '@zq/components';
import { RemoteData, RemoteField, computedFor, isConsumedError } from '@zq/core';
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

/** Store of the operations of the account on screen, and of the search in them. */
export class OperationsStore extends OperationsSearch {
  /** `idTechnique` of the account on screen. */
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

  /** True while the next batch of booked operations loads. */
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

  /**
   * Returns one field of the answer with the booked or the future operations, or null while there is no
   * answer.
   */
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

  /**
   * Chooses the account. A change clears the operations of the previous one, and the search in them. A search
   * that another page has started before the first load stays.
   */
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
    if (booked) {
      await this.booked.load(account);
    } else {
      await this.future.load(() => fetchOperations(account, false, false));
    }
  };

  fetchOperationsSearch = (account: string, label: string): Promise<void> => this.booked.load(account, label);

  /** Adds the next batch of booked operations, until one brings nothing new. */
  updateCurrentOperationsList = (): Promise<void> => this.booked.extend();

  /** Reads the booked operations again, because only this list shows what the bank has changed. */
  readAnew = (): Promise<void> => this.booked.readAnew();

  /**
   * Follows a change that failed. If the answer got lost, the customer has read so, and the list shows whether
   * the change was made. Otherwise `explain` shows the refusal.
   */
  followFailedChange = async (error: Error, explain: () => void): Promise<void> =>
    isConsumedError(error) ? this.readAnew() : explain();

  /** Loads what the bank paid back. Unlike the others, this service expects `idTechniquePourMobile`. */
  fetchRefundOperations = async (idTechniquePourMobile: string): Promise<void> => {
    await this.refunds.load(() => fetchRefundOperations(idTechniquePourMobile));
  };

  /** Loads the characteristics of any account, not only of the one on screen. */
  fetchCharacteristicAccount = async (account: string): Promise<void> => {
    await this.characteristics.load(() => loadCharacteristics(account));
  };

  resetAccountCharacteristic = (): void => this.characteristics.reset();

  readonly getRecapitulatifType = getRecapitulatifType;

  /** Returns the characteristics as texts, or null if they aren't loaded or if the product has none. */
  readonly getEnrichDataRecap = computedFor((produit?: string, typePrestation?: string) => {
    const answer = RemoteData.getValue(this.remoteAccountCharacteristic);
    return answer ? toRecap(answer.donnees, produit, typePrestation) : null;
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
    this.future.reset();
    this.refunds.reset();
    this.characteristics.reset();
    this.currentIdPrestationTechnique = undefined;
  }

  reset(): void {
    this.resetOperations();
    this.resetSearch();
  }

  /** Does nothing while the account is unknown. Its first load then searches for the label. */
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
