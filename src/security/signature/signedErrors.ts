import { UnansweredError, type ErrorMapper } from '@zq/core';

/** A number that is not known, or not any more. */
export const EXPIRED = 'err_funct_23506';

/** The bank speaks of the signature, its token or the number of what was signed. */
const USED_UP: readonly unknown[] = [EXPIRED, 'signature_invalide'];

/** What was signed may be done: to advise another try would have it done twice. */
export class UnansweredOrderError extends UnansweredError {
  override userFriendlyMessage =
    'Votre demande a peut-être été prise en compte, mais la banque ne l’a pas confirmé. Vérifiez-le avant de la renouveler.';
}

/**
 * For every request with signed fields. Phones and browsers send a request again by themselves when its answer got lost.
 * The bank has carried out the first copy then, and refuses the second one, whose signature is used up: like a missing
 * answer, this leaves open what was done.
 */
export const forSigned =
  (toError: ErrorMapper): ErrorMapper =>
  (failure) =>
    failure && !USED_UP.includes(failure.commun?.raison) ? toError(failure) : new UnansweredOrderError();
