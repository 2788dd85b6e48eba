import {
  AbstractUserFriendlyError,
  InterruptionServiceError,
  UnansweredError,
  type ServerFailure,
  type ServerStatus,
} from '@zq/core';

const UNAVAILABLE = 'Le service est actuellement indisponible. Veuillez réessayer ultérieurement.';

export class ErrWeroTech extends AbstractUserFriendlyError {
  override name = 'err_tech';
  userFriendlyMessage = UNAVAILABLE;
}

/**
 * Error of a request of money without an answer. The payer may have received it, so another try could ask
 * them twice.
 */
export class ErrWeroUnansweredRequest extends UnansweredError {
  override name = 'err_tech';
  override userFriendlyMessage = `${UNAVAILABLE} Il est possible que votre demande ait déjà été envoyée.`;
}

/** Refusal by the bank. For some values of `raison`, the application opens another screen. */
export class ErrWeroFunc extends AbstractUserFriendlyError {
  override name = 'err_Func';
  userFriendlyMessage: string;
  raison: string;

  constructor({ action, raison }: Partial<ServerStatus>) {
    super(action ?? undefined);
    this.userFriendlyMessage = action || UNAVAILABLE;
    this.raison = raison ?? '';
  }
}

/**
 * Returns the error for a failed request to a service under `/icd/edo-operations/`. Services under
 * `/icd/vupri/` use `vuPriHandleError`.
 */
export const getFunctionalError = (failure?: Pick<ServerFailure, 'commun'>): Error => {
  if (!failure) {
    return new ErrWeroTech();
  }
  const commun: Partial<ServerStatus> = failure.commun ?? {};
  switch (commun.raison) {
    case 'err_tech':
      return new ErrWeroTech();
    case 'err_is':
      return new InterruptionServiceError(commun);
    default:
      return new ErrWeroFunc(commun);
  }
};

export const hasWeroReason = (error: unknown, ...reasons: string[]): error is ErrWeroFunc =>
  error instanceof ErrWeroFunc && reasons.includes(error.raison);
