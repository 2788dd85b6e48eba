/*
 * Holds the state of one question at a time, its texts, callbacks and visibility, for observers to
 * draw; a new question replaces the one before.
 */
import { action, makeObservable, observable, observableRef } from 'mobx';

type Question = { title?: string; message?: string; onSuccess?: () => void; onCancel?: () => void };

/** Proposes to make this phone the customer's authenticator. */
export class OobSignatureStore {
  isOobInfoVisible = false;
  title = '';
  message = '';
  onSuccess: (() => void) | undefined = undefined;
  onCancel: (() => void) | undefined = undefined;

  constructor() {
    // The callbacks are observed by reference, so they are kept exactly as the caller gave them.
    makeObservable(this, {
      isOobInfoVisible: observable,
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
    this.isOobInfoVisible = true;
    this.title = title;
    this.message = message;
    this.onSuccess = onSuccess;
    this.onCancel = onCancel;
  };

  hideModal = (): void => {
    // Texts and callbacks stay until the next `showModal` or `reset`.
    this.isOobInfoVisible = false;
  };

  reset = (): void => {
    // Empties the fields through the defaults. Observers don't see the brief `true`, as the action
    // reports its changes only at its end.
    this.showModal({});
    this.isOobInfoVisible = false;
  };
}
