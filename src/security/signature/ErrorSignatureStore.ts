import type { ModalKind } from '@zq/components';
import { action, makeObservable, observable, observableRef } from 'mobx';

type SignatureError = {
  message: string;
  isErrorVisible?: boolean;
  /** Runs when the customer closes the message. */
  postAction?: () => void;
  /** `SignatureErrorModal` doesn't use this field, nor the two below it. */
  onUserClose?: () => void;
  modalKind?: ModalKind;
  buttonText?: string;
};

/** State of the message that explains why something can't be signed. */
export class ErrorSignatureStore {
  isErrorVisible = false;
  showing = 0;
  errorMessage = '';
  /** Reason why a code by SMS could not be sent or checked. The signature ends with it. */
  errorReason = '';
  postAction: (() => void) | undefined = undefined;
  onUserClose: (() => void) | undefined = undefined;
  modalKind: ModalKind | undefined = undefined;
  buttonText: string | undefined = undefined;

  constructor() {
    makeObservable(this, {
      isErrorVisible: observable,
      showing: observable,
      errorMessage: observable,
      errorReason: observable,
      postAction: observableRef,
      onUserClose: observableRef,
      modalKind: observable,
      buttonText: observable,
      showModal: action,
      setReason: action,
      hideModal: action,
      reset: action,
    });
  }

  showModal = ({ message, isErrorVisible = true, ...rest }: SignatureError): void => {
    this.showing++;
    this.errorMessage = message;
    this.isErrorVisible = isErrorVisible;
    this.postAction = rest.postAction;
    this.onUserClose = rest.onUserClose;
    this.modalKind = rest.modalKind;
    this.buttonText = rest.buttonText;
  };

  setReason = (errorReason: string): void => {
    this.errorReason = errorReason;
  };

  hideModal = (): void => {
    this.isErrorVisible = false;
  };

  reset = (): void => {
    this.isErrorVisible = false;
    this.errorMessage = '';
    this.errorReason = '';
  };
}
