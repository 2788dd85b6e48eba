import { CsaIncorrectError, buildCheckCsaService, buildSendCsaService } from '@zq/authentication-csa';
import { Either, isConsumedError, type ServerAnswer, type ServiceBuilder } from '@zq/core';
import { action, makeObservable, observable } from 'mobx';
import type { ErrorSignatureStore } from './ErrorSignatureStore';

type Parts = { serviceBuilder: ServiceBuilder; errorSignatureStore: ErrorSignatureStore };
type Signature = { telephoneSecu: string; b64_jeton_transaction: string; sas_prefix?: string };

/** State of the panel in which a customer asks for a code by SMS, and types it. */
export class CsaSignatureStore {
  isCsaVisible = false;
  telephoneSecu = '';
  /** 1: the customer asks for the code. 2: they type it. */
  csaStep = 1;
  /** Code that the bank has accepted. */
  csaCode: string | null = null;

  private b64_jeton_transaction = '';
  private urlServicePrefix = '';
  /** Token of the operation for which a code was sent. Its panel opens at step 2. */
  private savedJetonTransaction: string | undefined;
  /** Changes each time the panel opens or is reset. Answers to earlier requests are then ignored. */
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

  /**
   * Has the bank send a code. Ignores a second press while a request is under way, because a second code
   * would make the first one invalid.
   */
  sendCSA = async (): Promise<void> => {
    if (this.isSending) {
      return;
    }
    const { showing } = this;
    this.isSending = true;
    // Clears the reason of an earlier failure. Otherwise the signature would end with it,
    // even if this code arrives.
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
      // Without a token, two operations can't be told apart. The next one then needs its own code.
      this.savedJetonTransaction = this.b64_jeton_transaction || undefined;
      this.setCsaStep(2);
    }
  };

  /**
   * Checks the code. Returns the error if the code is wrong, so that the customer can correct it. Any other
   * failure ends the signature.
   */
  checkCSA = async (code: string): Promise<CsaIncorrectError | true> => {
    const { showing } = this;
    const check = buildCheckCsaService(this.parts.serviceBuilder, this.urlServicePrefix);
    const outcome = await check({ csa_op: 'sign', context: this.b64_jeton_transaction, code });
    if (showing !== this.showing) {
      return true;
    }
    if (Either.isRight(outcome)) {
      this.csaCode = code;
      // The code is used up, so the next signature of the same operation needs another one.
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
