import { DataStore, type ServerAnswer } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';
import { SingleChange } from '@/payments/common/SingleChange';
import type { ModifiableOrder, OrderDetailAnswer } from '../services/records';
import {
  orderDetailModificationPermanentTransferVupriService,
  orderDetailVupriService,
} from '../services/services';

/** All that the application knows of one order. */
export class OrderRecord {
  readonly detail: DataStore<void, OrderDetailAnswer>;
  /** The same with the days that the bank allows for the next payment: asked for where that one is changed. */
  readonly modifiable: DataStore<void, ServerAnswer<ModifiableOrder>>;
  readonly change = new SingleChange();
  /** A change has just been saved, which the order's page tells. */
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

  /** Whoever shows the order asks the bank anew. */
  forget = (): void => {
    this.detail.clear();
    this.modifiable.clear();
  };
}
