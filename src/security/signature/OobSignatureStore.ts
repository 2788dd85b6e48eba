/*
 * Keeps the texts and the two answers of the activation proposal as observable state, from which
 * `SignatureOobInfoModal` draws its panel. Hiding only lowers the flag, while `reset` also drops
 * the texts and callbacks.
 */
import { action, makeObservable, observable, observableRef } from 'mobx';

type Question = { title?: string; message?: string; onSuccess?: () => void; onCancel?: () => void };

/** State of the panel that proposes to activate this phone as authenticator. */
export class OobSignatureStore {
  isOobInfoVisible = false;
  showing = 0;
  title = '';
  message = '';
  onSuccess: (() => void) | undefined = undefined;
  onCancel: (() => void) | undefined = undefined;

  constructor() {
    makeObservable(this, {
      isOobInfoVisible: observable,
      showing: observable,
      title: observable,
      message: observable,
      onSuccess: observableRef,
      onCancel: observableRef,
      showModal: action,
      hideModal: action,
      reset: action,
    });
  }

  showModal = ({ title = '', message = '', onSuccess, onCancel }: Question): void => {
    // `reset` leaves this count alone, so a later proposal gets a new number: 1, then 2.
    this.showing++;
    this.isOobInfoVisible = true;
    this.title = title;
    this.message = message;
    // Replaced even when undefined, so that a proposal without callbacks can't run those of the
    // one before.
    this.onSuccess = onSuccess;
    this.onCancel = onCancel;
  };

  hideModal = (): void => {
    this.isOobInfoVisible = false;
  };

  reset = (): void => {
    this.isOobInfoVisible = false;
    this.title = '';
    this.message = '';
    this.onSuccess = undefined;
    this.onCancel = undefined;
  };
}
