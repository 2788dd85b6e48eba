/*
 * Turns the reason in the bank's answer into an error. `tryFindError` looks the reason up and
 * gives undefined if it has no entry, while `generateError` always gives an error: "abo_opo"
 * becomes an `AbonnementEnOppositionError`, and an unlisted reason becomes a `VkTechnicalError`
 * that carries it.
 */
import { AccesBloqueError, AccesSuspenduError, PasAccesBadError } from '@zq/authentication';
import { ConsumedError } from '@zq/core';
import { JetonError } from '../token/errors';
import {
  AbonnementEnOppositionError,
  AccesEnOppositionError,
  AuthentAutresError,
  AutreClientJetonError,
  AutreClientProfilError,
  EchecAuthentError,
  ExpiredProvisionalPasswordError,
  IdPPError,
  InscriptionObligatoireError,
  KeyboardError,
  MaxTryReachedError,
  VkTechnicalError,
} from './errors';

type Reason = string | null | undefined;
/**
 * A class whose constructor takes only the reason fits as well, because TypeScript accepts fewer
 * parameters.
 */
type Refusal = new (raison: string, action?: Reason) => Error;

/** What each reason of the bank means. */
const refusals = new Map<Reason, Refusal>([
  ['echec_authent', EchecAuthentError],
  ['err_tech', VkTechnicalError],
  ['pas_acces_bad', PasAccesBadError],
  ['abo_opo', AbonnementEnOppositionError],
  ['acces_bloq', AccesBloqueError],
  ['acces_susp', AccesSuspenduError],
  ['acces_opo', AccesEnOppositionError],
  ['err_autres', AuthentAutresError],
  ['autre_client_jeton', AutreClientJetonError],
  ['mdptmp_expire', ExpiredProvisionalPasswordError],
  ['err_jeton', JetonError],
  ['err_timeout_cv', KeyboardError],
  ['max_attempt_reached', MaxTryReachedError],
  ['autre_client_profil', AutreClientProfilError],
  ['insc_oblig', InscriptionObligatoireError],
  ['idPP', IdPPError],
]);

export const tryFindError = (raison: Reason, action?: Reason): Error | undefined => {
  const Refusal = refusals.get(raison);
  // The empty string only satisfies the type: null and undefined have no entry, so `&&` stops
  // before the constructor.
  return Refusal && new Refusal(raison ?? '', action);
};

export const generateError = (raison: Reason, action?: Reason): Error => {
  const unlisted = new VkTechnicalError(raison ?? undefined);
  // A step-up demand comes with this refusal, and its own screens tell the customer what to do.
  const fallback = raison === 'niv_auth_insuff' ? new ConsumedError(unlisted) : unlisted;
  // A listed reason wins, and the fallback built above is then dropped.
  return tryFindError(raison, action) ?? fallback;
};
