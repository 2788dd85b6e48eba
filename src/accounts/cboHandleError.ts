import { AbstractUserFriendlyError, ConsumedError, TechnicalError, type ErrorMapper } from '@zq/core';

/** Refusal by the services for accounts and operations. Customers read the bank's reason. */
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
 * Like `cboHandleError`, but without an answer it returns a `ConsumedError`: the customer has already read
 * that the request failed. After a change, callers then read the data again, because the bank may have made
 * the change.
 */
export const cboHandleUnanswered: ErrorMapper = (failure) =>
  failure ? cboHandleError(failure) : new ConsumedError(cboHandleError());
