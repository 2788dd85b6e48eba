import { AbstractUserFriendlyError, ConsumedError, TechnicalError, type ErrorMapper } from '@zq/core';

/** A refusal of the account-data services; the bank's reason is the sentence to show. */
export class CboFunctionalError extends AbstractUserFriendlyError {
  override name = 'CboFunctionalError';
  userFriendlyMessage: string;

  constructor(raison: string) {
    super(raison);
    this.userFriendlyMessage = raison;
  }
}

export const cboHandleError: ErrorMapper = (failure) =>
  !failure || failure.commun?.raison === 'err_tech'
    ? new TechnicalError()
    : new CboFunctionalError(failure.commun?.raison ?? '');

/**
 * For what changes something. Without an answer nobody but the bank knows whether it did, and the customer has already
 * seen that none came.
 */
export const cboHandleUnanswered: ErrorMapper = (failure) =>
  failure ? cboHandleError(failure) : new ConsumedError(cboHandleError());
