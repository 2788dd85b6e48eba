import { actionBound, makeObservable, observableRef } from 'mobx';
import { Records } from '@/payments/common/Records';
import type { OrderPayment } from '../services/records';
import { OrderRecord } from './OrderRecord';

/** State that the screens about orders share. */
export class PermanentTransferStore {
  /** Records of the orders by `refSI`. One-off transfers have one as well. */
  readonly orders = new Records((refSI) => new OrderRecord(refSI));
  /** Payment of a permanent transfer that the customer has opened. */
  payment: OrderPayment | null = null;

  constructor() {
    makeObservable(this, { payment: observableRef, setPayment: actionBound });
  }

  setPayment(value: OrderPayment | null): void {
    this.payment = value;
  }

  /** Clears the loaded orders, but keeps note of a change that is on its way to the bank. */
  forgetDetails(): void {
    this.orders.all.forEach(({ forget }) => forget());
  }

  reset(): void {
    this.orders.reset();
  }
}
