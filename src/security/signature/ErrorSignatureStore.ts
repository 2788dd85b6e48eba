import type { ModalKind } from '@zq/components';
import { action, makeObservable, observable, observableRef } from 'mobx';

type SignatureError = {
  message: string;
  isErrorVisible?: boolean;
  /** Runs once the customer has closed the message. */
  postAction?: () => void;
  onUserClose?: () => void;
  modalKind?: ModalKind;
  buttonText?: string;
};

/** Why something could not be signed. */
export class ErrorSignatureStore {
  isErrorVisible = false;
  showing = 0;
  errorMessage = '';
  /** The bank's code, which the steps of the SMS code leave here for the signature to end with. */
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
