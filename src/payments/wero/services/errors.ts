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

/** No answer came, but whoever is asked for money can have read of it: the next request would be another one. */
export class ErrWeroUnansweredRequest extends UnansweredError {
  override name = 'err_tech';
  override userFriendlyMessage = `${UNAVAILABLE} Il est possible que votre demande ait déjà été envoyée.`;
}

/** The bank has refused. Some of its reasons lead to another screen, whether or not it has a sentence for them. */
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

/** For every service about requests, codes and contacts; payments are refused like transfers. */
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
