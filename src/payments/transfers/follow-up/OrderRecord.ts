import { DataStore, type ServerAnswer } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';
import { ChangeLock } from '@/payments/common/ChangeLock';
import type { ModifiableOrder, OrderDetailAnswer } from '../services/records';
import {
  orderDetailModificationPermanentTransferVupriService,
  orderDetailVupriService,
} from '../services/services';

/** Loaded data of one order, and the state of its change. */
export class OrderRecord {
  readonly detail: DataStore<void, OrderDetailAnswer>;
  /** The order with the days to which its next payment can be moved. It is only loaded for that change. */
  readonly modifiable: DataStore<void, ServerAnswer<ModifiableOrder>>;
  readonly change = new ChangeLock();
  /** True after a saved change, until the order's page has reported it. */
  updatedSuccessfully = false;

  constructor(refSI: string) {
    const query = { an200_idVirement: refSI };
    this.detail = new DataStore(() => orderDetailVupriService(query));
    this.modifiable = new DataStore(() => orderDetailModificationPermanentTransferVupriService(query));
    makeObservable(this, {
      updatedSuccessfully: observable,
      setUpdatedSuccessfullyValue: action,
      forget: action,
    });
  }

  setUpdatedSuccessfullyValue = (value: boolean): void => {
    this.updatedSuccessfully = value;
  };

  /** Clears the loaded order. A screen that shows it loads it again. */
  forget = (): void => {
    this.detail.clear();
    this.modifiable.clear();
  };
}
