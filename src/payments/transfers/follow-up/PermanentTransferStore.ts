import { actionBound, makeObservable, observable, observableRef } from 'mobx';
import type { OrderPayment } from '../services/records';

/** What the screens around one permanent transfer tell each other. */
export class PermanentTransferStore {
  /** A change has just been saved. */
  updatedSuccessfully = false;
  /** The next payment, as a change sends it. */
  startDate: Date | null = null;
  /** The one payment that the customer looks at. */
  payment: OrderPayment | null = null;

  constructor() {
    makeObservable(this, {
      updatedSuccessfully: observable,
      startDate: observableRef,
      payment: observableRef,
      setUpdatedSuccessfullyValue: actionBound,
      setStartDateValue: actionBound,
      setPayment: actionBound,
      reset: actionBound,
    });
  }

  setUpdatedSuccessfullyValue(value: boolean): void {
    this.updatedSuccessfully = value;
  }

  setStartDateValue(value: Date | null): void {
    this.startDate = value;
  }

  setPayment(value: OrderPayment | null): void {
    this.payment = value;
  }

  reset(): void {
    this.updatedSuccessfully = false;
    this.startDate = null;
  }
}
