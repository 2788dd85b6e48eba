import { handleRemoteFailure } from '@zq/components';
import { Either, RemoteData, RemoteField, computedFor, isConsumedError, wasHeldBack } from '@zq/core';
import { actionBound, computed, makeObservable, observable, reaction } from 'mobx';
import { updateOperation, type CategorieChoisie } from './categories';
import { loadCharacteristics } from './characteristics/loadCharacteristics';
import { getRecapitulatifType, toRecap } from './characteristics/recap';
import type { CharacteristicsAnswer } from './characteristics/records';
import {
  mapOperationDTOtoOperationModel,
  mapOperationFutureDTOtoOperationModel,
  mapOperationsSectionByDate,
} from './models';
import {
  isOperationCouranteDTO,
  isOperationMereCourante,
  type OperationCouranteDTO,
  type OperationsCourantesAnswer,
  type OperationsFuturesAnswer,
  type RefundOperationsAnswer,
  type Tag,
} from './records';
import { fetchOperations, fetchRefundOperations } from './services';

type Donnees<Booked extends boolean> = (Booked extends true
  ? OperationsCourantesAnswer
  : OperationsFuturesAnswer)['donnees'];

/** The operations of the one account that is being viewed, and the state of their search. */
export class OperationsStore {
  /** Technical id of the account being viewed. */
  currentIdPrestationTechnique: string | undefined = undefined;
  /** Accounts whose last batch was empty: the bank has no older operation. */
  readonly refreshDisabled = new Map<string, boolean>();

  /** The screen shows the search bar, and the booked list alone. */
  isSearchActivated = false;
  isSearchVisible = false;
  /** The list on screen answers what the search field says. */
  isSearchOn = false;
  /** The label last searched for; not empty: the booked list holds a search's result. */
  libelleSearch = '';
  /** The search outlives a visit to an operation's detail. */
  hasBeenOnDetailOpe = false;
  /** A label to search for at the first load. */
  defaultValueSearch = '';

  private readonly booked = new RemoteField<OperationsCourantesAnswer>();
  private readonly future = new RemoteField<OperationsFuturesAnswer>();
  private readonly refunds = new RemoteField<RefundOperationsAnswer>();
  private readonly characteristics = new RemoteField<CharacteristicsAnswer>();
  /** The account whose booked list is held, or under way. */
  private bookedAccount: string | undefined;
  /** A batch got lost on its way. The bank has moved on, and would never list it again. */
  private gap: object | undefined;

  constructor() {
    makeObservable(this, {
      currentIdPrestationTechnique: observable,
      isSearchActivated: observable,
      isSearchVisible: observable,
      isSearchOn: observable,
      libelleSearch: observable,
      hasBeenOnDetailOpe: observable,
      defaultValueSearch: observable,
      operationsFutureSectionByDate: computed,
      setActivePrestation: actionBound,
      updateCategorieOfOneCurrentOperation: actionBound,
      updateTagOfOneCurrentOperation: actionBound,
      updateTagsOfOneCurrentOperation: actionBound,
      updatePointageOperationsList: actionBound,
      setIsSearchActivated: actionBound,
      setIsSearchVisible: actionBound,
      setIsSearchOn: actionBound,
      setHasBeenOnDetailOpe: actionBound,
      setDefaultValueSearch: actionBound,
      setLibelleSearch: actionBound,
      setValuesForSearch: actionBound,
      typeSearch: actionBound,
      submitSearch: actionBound,
      cancelSearch: actionBound,
      endSearch: actionBound,
      resetOperations: actionBound,
      resetSearch: actionBound,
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
      if (this.bookedAccount) {
        this.resetSearch();
      }
      this.resetOperations();
    }
    this.currentIdPrestationTechnique = account;
  }

  fetchOperationsDetail = async (account: string, booked: boolean): Promise<void> => {
    this.refreshDisabled.set(account, false);
    if (booked) {
      this.bookedAccount = account;
      this.gap = undefined;
      await this.booked.load(() => fetchOperations(account, false, true));
    } else {
      await this.future.load(() => fetchOperations(account, false, false));
    }
  };

  fetchOperationsSearch = async (account: string, label: string): Promise<void> => {
    this.bookedAccount = account;
    await this.booked.load(() => fetchOperations(account, false, true, label));
  };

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

  /** Adds the next batch of booked operations, until one comes empty. The result of a search is never added to. */
  updateCurrentOperationsList = async (): Promise<void> => {
    const account = this.bookedAccount;
    if (!account || this.refreshDisabled.get(account) || this.libelleSearch) {
      return;
    }
    if (this.gap) {
      await this.closeGap(account, this.gap);
      return;
    }
    const { booked } = this;
    const outcome = await booked.extend(
      () => fetchOperations(account, true, true),
      (held, batch) => this.refreshOperationsList(account, batch, held),
    );
    if (outcome && Either.isLeft(outcome) && gotLost(outcome.left) && account === this.bookedAccount) {
      this.gap = {};
    }
  };

  /** Reads the list anew, beyond the place that the customer has reached. Until then they keep what they see. */
  private async closeGap(account: string, gap: object): Promise<void> {
    const reached = this.getCurrentOperationsList()?.length ?? 0;
    const readAnew = async () => {
      let list = await fetchOperations(account, false, true);
      while (
        this.gap === gap &&
        Either.isRight(list) &&
        recordsOf(list.right).length <= reached &&
        !this.refreshDisabled.get(account)
      ) {
        const batch = await fetchOperations(account, true, true);
        list = Either.isRight(batch)
          ? Either.right(this.refreshOperationsList(account, batch.right, list.right))
          : batch;
      }
      return list;
    };
    await this.booked.extend(readAnew, (_, list) => {
      this.gap = undefined;
      return list;
    });
  }

  /** What has become of a change whose answer got lost, only the bank's list tells. Until then the held one stays. */
  readAnew = async (): Promise<void> => {
    const { bookedAccount: account, libelleSearch } = this;
    if (account && libelleSearch) {
      await this.booked.extend(
        () => fetchOperations(account, false, true, libelleSearch),
        (_, list) => list,
      );
    } else if (account) {
      this.gap ??= {};
      await this.closeGap(account, this.gap);
    }
  };

  refreshOperationsList(
    account: string,
    batch: OperationsCourantesAnswer,
    held: OperationsCourantesAnswer,
  ): OperationsCourantesAnswer {
    const older = recordsOf(batch);
    this.refreshDisabled.set(account, older.length === 0);
    return {
      ...held,
      donnees: { ...held.donnees, operations: { operations: [...recordsOf(held), ...older] } },
    };
  }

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

  /** Takes over the ticks that the bank acknowledged: of the listed operations, or of those inside the aggregates. */
  updatePointageOperationsList(pointed: ReadonlyMap<string, boolean>, inAggregates = false): void {
    this.changeRecords((records) => {
      const candidates = inAggregates ? insideOf(records.filter(isOperationMereCourante)) : records;
      for (const operation of candidates) {
        if (isOperationCouranteDTO(operation) && pointed.has(operation.idOpe)) {
          operation.tagged = !!pointed.get(operation.idOpe);
        }
      }
    });
  }

  setIsSearchActivated(isActivated: boolean): void {
    this.isSearchActivated = isActivated;
  }

  setIsSearchVisible(isVisible: boolean): void {
    this.isSearchVisible = isVisible;
  }

  setIsSearchOn(isOn: boolean): void {
    this.isSearchOn = isOn;
  }

  setHasBeenOnDetailOpe(hasBeen: boolean): void {
    this.hasBeenOnDetailOpe = hasBeen;
  }

  setDefaultValueSearch(label: string): void {
    this.defaultValueSearch = label;
  }

  setLibelleSearch(label: string): void {
    this.libelleSearch = label;
  }

  setValuesForSearch(
    isSearchActivated: boolean,
    isSearchOn: boolean,
    libelleSearch: string,
    defaultValueSearch: string,
  ): void {
    this.isSearchActivated = isSearchActivated;
    this.isSearchOn = isSearchOn;
    this.libelleSearch = libelleSearch;
    this.defaultValueSearch = defaultValueSearch;
  }

  /** The list answers the search field as long as the field holds what was searched for. */
  typeSearch(text: string): void {
    this.isSearchOn = text !== '' && text === this.libelleSearch;
    this.defaultValueSearch = '';
  }

  submitSearch(label: string): void {
    if (!label.trim() || label === this.libelleSearch) {
      return;
    }
    this.isSearchOn = true;
    this.libelleSearch = label;
    // Before the account is known there is nothing to search in: its first load will ask for the label.
    if (this.currentIdPrestationTechnique) {
      void this.fetchOperationsSearch(this.currentIdPrestationTechnique, label);
    }
  }

  /** Back to the whole list, which is still there when nothing was searched for. */
  cancelSearch(): void {
    const hadLabel = !!this.libelleSearch;
    this.setValuesForSearch(false, false, '', '');
    if (hadLabel && this.currentIdPrestationTechnique) {
      void this.fetchOperationsDetail(this.currentIdPrestationTechnique, true);
    }
  }

  /** The list is left: the next one opens without a search. */
  endSearch(): void {
    if (this.libelleSearch) {
      this.resetSearch();
    } else {
      this.setValuesForSearch(false, false, '', '');
    }
  }

  resetOperations(): void {
    this.booked.reset();
    this.future.reset();
    this.refunds.reset();
    this.characteristics.reset();
    this.bookedAccount = undefined;
    this.gap = undefined;
    this.currentIdPrestationTechnique = undefined;
    this.refreshDisabled.clear();
  }

  resetSearch(): void {
    this.booked.reset();
    this.bookedAccount = undefined;
    this.setValuesForSearch(false, false, '', '');
    this.hasBeenOnDetailOpe = false;
  }

  reset(): void {
    this.resetOperations();
    this.resetSearch();
  }

  /** The operation can stand in the list and, once more, inside an aggregate. */
  private changeOperation(idOpe: string, change: (operation: OperationCouranteDTO) => void): void {
    this.changeRecords((records) => {
      for (const operation of [...records, ...insideOf(records)]) {
        if (operation.idOpe === idOpe && isOperationCouranteDTO(operation)) {
          change(operation);
        }
      }
    });
  }

  /** Changes the records where they are, then publishes the same answer anew: the list may hold thousands. */
  private changeRecords(change: (records: OperationCouranteDTO[]) => void): void {
    this.booked.update((answer) => {
      change(recordsOf(answer));
      return answer;
    });
  }
}

/** A refusal moves nothing on, nor does a request that waited for a sign-in in vain. */
const gotLost = (error: Error): boolean =>
  !wasHeldBack(error) && (isConsumedError(error) || error.cause !== undefined);

const recordsOf = (answer: OperationsCourantesAnswer): OperationCouranteDTO[] =>
  answer.donnees.operations?.operations ?? [];

/** What aggregates are made of, and the aggregates among them in turn. */
const insideOf = (records: OperationCouranteDTO[]): OperationCouranteDTO[] =>
  records.flatMap(({ listeOpeFilles }) =>
    listeOpeFilles?.length ? [...listeOpeFilles, ...insideOf(listeOpeFilles)] : [],
  );
