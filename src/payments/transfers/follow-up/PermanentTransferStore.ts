import { actionBound, makeObservable, observableRef } from 'mobx';
import { Records } from '@/payments/common/Records';
import type { OrderPayment } from '../services/records';
import { OrderRecord } from './OrderRecord';

/** What the screens around an order share. */
export class PermanentTransferStore {
  /** By their `refSI`. Transfers that are made once have a record as well. */
  readonly orders = new Records((refSI) => new OrderRecord(refSI));
  /** The one payment that the customer looks at. */
  payment: OrderPayment | null = null;

  constructor() {
    makeObservable(this, { payment: observableRef, setPayment: actionBound });
  }

  setPayment(value: OrderPayment | null): void {
    this.payment = value;
  }

  /** All orders are asked for anew; a change that is on its way to the bank stays so. */
  forgetDetails(): void {
    this.orders.all.forEach(({ forget }) => forget());
  }

  reset(): void {
    this.orders.reset();
  }
}
