import {
  AbstractUserFriendlyError,
  ConsumedError,
  InterruptionServiceError,
  TechnicalError,
  type ErrorMapper,
  type ServerFailure,
  type ServerStatus,
} from '@zq/core';
import { forSigned } from '@/security/signature/signedErrors';

/** Refusal by the transfer service. Its message comes from the bank, and can contain HTML. */
export class VupriFunctionalError extends AbstractUserFriendlyError {
  override name = 'VupriFunctionalError';
  userFriendlyMessage: string;
  raison: string;

  constructor({ action, raison }: Partial<ServerStatus>) {
    super(raison ?? undefined);
    this.userFriendlyMessage = action || new TechnicalError().userFriendlyMessage;
    this.raison = raison ?? '';
  }
}

export const hasReason = (error: unknown, raison: string): boolean =>
  error instanceof VupriFunctionalError && error.raison === raison;

export const vuPriHandleError = (failure?: Pick<ServerFailure, 'commun'>): Error => {
  if (!failure) {
    return new TechnicalError();
  }
  const commun: Partial<ServerStatus> = failure.commun ?? {};
  switch (commun.raison) {
    case 'err_tech':
      return new TechnicalError();
    case 'err_is':
      return new InterruptionServiceError(commun);
    default:
      return new VupriFunctionalError(commun);
  }
};

export const vuPriHandleSignedError = forSigned(vuPriHandleError);

/**
 * Like `vuPriHandleError`, for services whose missing answers the transport already reports to the customer.
 */
export const vuPriHandleShownError: ErrorMapper = (failure) =>
  failure ? vuPriHandleError(failure) : new ConsumedError(new TechnicalError());
