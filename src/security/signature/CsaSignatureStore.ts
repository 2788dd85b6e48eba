import { CsaIncorrectError, buildCheckCsaService, buildSendCsaService } from '@zq/authentication-csa';
import { Either, isConsumedError, type ServerAnswer, type ServiceBuilder } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';
import type { ErrorSignatureStore } from './ErrorSignatureStore';

type Parts = { serviceBuilder: ServiceBuilder; errorSignatureStore: ErrorSignatureStore };
type Signature = { telephoneSecu: string; b64_jeton_transaction: string; sas_prefix?: string };

/** The panel in which a customer asks for a code by SMS, and types it. */
export class CsaSignatureStore {
  isCsaVisible = false;
  telephoneSecu = '';
  /** 1: ask for the code; 2: type it. */
  csaStep = 1;
  /** The code that the bank has accepted. */
  csaCode: string | null = null;

  private b64_jeton_transaction = '';
  private urlServicePrefix = '';
  /** The operation for which a code is on its way or has come. */
  private savedJetonTransaction: string | undefined;
  /** Changes whenever the panel opens or is emptied: answers to what was asked before come too late. */
  showing = 0;
  private isSending = false;

  constructor(private readonly parts: Parts) {
    makeObservable(this, {
      isCsaVisible: observable,
      showing: observable,
      telephoneSecu: observable,
      csaStep: observable,
      showCsaModal: action,
      hideCsaModal: action,
      setCsaStep: action,
      resetCsa: action,
    });
  }

  showCsaModal = ({ telephoneSecu, b64_jeton_transaction, sas_prefix = '' }: Signature): void => {
    this.startAnew();
    this.isCsaVisible = true;
    this.telephoneSecu = telephoneSecu;
    this.b64_jeton_transaction = b64_jeton_transaction;
    this.urlServicePrefix = sas_prefix;
    this.csaStep = b64_jeton_transaction === this.savedJetonTransaction ? 2 : 1;
  };

  hideCsaModal = (): void => {
    this.isCsaVisible = false;
  };

  setCsaStep = (step: number): void => {
    this.csaStep = step;
  };

  resetCsa = (): void => {
    this.startAnew();
    this.isCsaVisible = false;
    this.csaCode = null;
    this.telephoneSecu = '';
    this.csaStep = 1;
  };

  resetCsaJetonTransaction = (): void => {
    this.savedJetonTransaction = undefined;
  };

  /** A second press while the first one is under way sends no second code, which would make the first one useless. */
  sendCSA = async (): Promise<void> => {
    if (this.isSending) {
      return;
    }
    const { showing } = this;
    this.isSending = true;
    // Why an earlier code could not be sent must not end a signature for which this one comes.
    this.parts.errorSignatureStore.setReason('');
    const send = buildSendCsaService(this.parts.serviceBuilder, this.urlServicePrefix);
    const outcome = await send({ csa_op: 'sign', context: this.b64_jeton_transaction });
    if (showing !== this.showing) {
      return;
    }
    this.isSending = false;
    if (Either.isLeft(outcome)) {
      this.fail(outcome.left);
      return;
    }
    const { donnees } = outcome.right as ServerAnswer<{ unavailibility_reason?: string | null } | null>;
    if (donnees?.unavailibility_reason) {
      this.parts.errorSignatureStore.setReason(donnees.unavailibility_reason);
    } else {
      // Operations without a token have nothing by which they could be told apart.
      this.savedJetonTransaction = this.b64_jeton_transaction || undefined;
      this.setCsaStep(2);
    }
  };

  /** Gives the error of a wrong code, which the customer can mend; all else ends the signature. */
  checkCSA = async (code: string): Promise<CsaIncorrectError | true> => {
    const { showing } = this;
    const check = buildCheckCsaService(this.parts.serviceBuilder, this.urlServicePrefix);
    const outcome = await check({ csa_op: 'sign', context: this.b64_jeton_transaction, code });
    if (showing !== this.showing) {
      return true;
    }
    if (Either.isRight(outcome)) {
      this.csaCode = code;
      // The code is used up: the next signature of the same operation needs another one.
      this.resetCsaJetonTransaction();
      this.hideCsaModal();
      return true;
    }
    if (outcome.left instanceof CsaIncorrectError) {
      return outcome.left;
    }
    this.fail(outcome.left);
    return true;
  };

  private startAnew(): void {
    this.showing++;
    this.isSending = false;
  }

  private fail(error: Error): void {
    if (!isConsumedError(error)) {
      this.parts.errorSignatureStore.setReason(error.message || 'err_tech');
    }
    this.resetCsa();
    this.resetCsaJetonTransaction();
  }
}
