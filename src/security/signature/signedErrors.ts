import { UnansweredError, type ErrorMapper, type ServerFailure } from '@zq/core';

/** Reason of a refusal if the bank doesn't know the number of an order, or no longer knows it. */
export const EXPIRED = 'err_funct_23506';

/** Reasons that concern the signature, its token or the number of the order, not the order itself. */
const USED_UP: readonly unknown[] = [EXPIRED, 'signature_invalide'];

/** Error of a signed order that the bank may have carried out. Its sentence must not advise another try. */
export class UnansweredOrderError extends UnansweredError {
  override userFriendlyMessage =
    'Votre demande a peut-être été prise en compte, mais la banque ne l’a pas confirmé. Vérifiez-le avant de la renouveler.';
}

/**
 * True if the bank says why it refuses an order. Without that, the answer can have a status that this version
 * doesn't know, such as "EN_ATTENTE". The bank may then have carried out the order, as if no answer had come.
 */
export const isRefusal = (failure?: ServerFailure): failure is ServerFailure =>
  !!(failure?.commun?.raison || failure?.commun?.action);

/**
 * Returns the error mapper for a request with signed fields. Phones and browsers send a request again by
 * themselves if its answer gets lost. The bank has then carried out the first copy, and refuses the second
 * because its signature is used up. So such a refusal counts as a missing answer.
 */
export const forSigned =
  (toError: ErrorMapper): ErrorMapper =>
  (failure) =>
    isRefusal(failure) && !USED_UP.includes(failure.commun?.raison)
      ? toError(failure)
      : new UnansweredOrderError();
