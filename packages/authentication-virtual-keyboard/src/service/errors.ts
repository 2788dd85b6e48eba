/*
 * Defines the errors that a refused sign-in can end in. `refusal` builds the base of each class
 * from a name, the reasons of the bank that it stands for and the sentence for the customer.
 * `VkAuthentService` gives the classes that have reasons to `findRefusal`, which picks one by the
 * reason in the answer. A few classes add fields of their own, and the guards at the end let
 * screens read these.
 */
import { refusal } from '@zq/authentication';
import { SERVICE_UNAVAILABLE, TechnicalError, getAppType, isForCompanies } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { customerServiceNumber } from './settings';

/**
 * Carries two sentences and the `action` of the bank's answer. `EchecAuthentErrorModal` uses them
 * to choose between a link to another application, a link to help and the sentence alone.
 */
export class EchecAuthentError extends refusal({
  name: 'EchecAuthentError',
  reasons: ['echec_authent'],
  sentence: 'Veuillez vérifier votre Code Client\net votre Code Secret.',
}) {
  userFriendlyMessageENT = 'Veuillez vérifier votre Identifiant Client\net votre Code Secret.';

  /** `action` names another of the bank's applications, or is "ACCOMPAGNEMENT" to add a link to help. */
  constructor(
    raison?: string,
    readonly action?: string | null,
  ) {
    // TypeScript sets `action` right after this call, so the constructor of the base can't read it
    // yet.
    super(raison);
  }
}

/**
 * Also serves as the fallback: `generateError` makes one with the bank's own reason if no class
 * lists that reason.
 */
export class VkTechnicalError extends refusal(
  { name: 'VkTechnicalError', reasons: ['err_tech'], deletes: ['userInfoData'] },
  TechnicalError,
) {}

export class AbonnementEnOppositionError extends refusal({
  name: 'AbonnementEnOppositionError',
  reasons: ['abo_opo'],
  sentence: "Votre abonnement est en opposition. Vous n'êtes pas autorisé à accéder à l'application mobile.",
}) {}

/**
 * Has no reason, and `VkAuthentService` doesn't list it, so no answer to a sign-in becomes this
 * error there.
 */
export class AbonnementResilieError extends refusal({
  name: 'AbonnementResilieError',
  sentence: 'Votre abonnement a été résilié. Vous n’êtes pas autorisé à accéder à l’application mobile.',
}) {}

export class AccesEnOppositionError extends refusal({
  name: 'AccesEnOppositionError',
  reasons: ['acces_opo'],
  sentence: "Votre accès est en opposition. Vous n'êtes pas autorisé à accéder à l'application mobile.",
}) {}

export class AuthentAutresError extends refusal({
  name: 'AuthentAutresError',
  reasons: ['err_autres'],
  sentence: SERVICE_UNAVAILABLE,
}) {}

/**
 * Differs from `AutreClientProfilError` in its reason and in the advice after the first sentence,
 * so the two can't be merged.
 */
export class AutreClientJetonError extends refusal({
  name: 'AutreClientJetonError',
  reasons: ['autre_client_jeton'],
  sentence:
    "L'application a déjà été personnalisée avec un autre code client. \n\nPour ajouter à cet accès d'autres comptes (sous mandat ou représentation), nous vous invitons à contacter votre conseiller. \n",
}) {
  popinHeight = 350;
}

export class AutreClientProfilError extends refusal({
  name: 'AutreClientProfilError',
  reasons: ['autre_client_profil'],
  sentence: "L'application a déjà été personnalisée avec un autre code client",
}) {}

/** Error that the application itself makes if the customer took too long to validate their code. */
export class ExpiredPasswordError extends refusal({
  name: 'ExpiredPasswordError',
  sentence:
    'Attention, vous avez dépassé la durée maximale pour valider votre Code Secret. Merci de recommencer la saisie.',
}) {}

export class InscriptionObligatoireError extends refusal({
  name: 'InscriptionObligatoireError',
  reasons: ['insc_oblig'],
  sentence: 'Pour votre premier accès vous devez vous inscrire sur le site internet.',
}) {}

/**
 * The bank reports this timeout, while `ExpiredPasswordError` comes from the application.
 */
export class KeyboardError extends refusal({
  name: 'KeyboardError',
  reasons: ['err_timeout_cv'],
  sentence:
    'Attention, vous avez dépassé la durée maximale pour valider votre code secret, veuillez le ressaisir.',
}) {}

export class MaxTryReachedError extends refusal({
  name: 'MaxTryReachedError',
  reasons: ['max_attempt_reached'],
  sentence:
    "Suite à la saisie successive de codes d'accès erronés, l'accès est bloqué. Veuillez contacter votre conseiller en agence.",
}) {}

/**
 * The name is that of the reason, not of the class, so code that compares names must look for
 * "idPP".
 */
export class IdPPError extends refusal({
  name: 'idPP',
  reasons: ['idPP'],
  sentence:
    'Les caractéristiques de votre contrat ne vous donnent pas accès à votre Espace Client.\nVeuillez contacter votre Conseiller en agence ou votre administrateur principal.',
}) {}

/**
 * Opens both sentences below. The line breaks at its end set the advice apart from it.
 */
const PROVISIONAL_CODE_EXPIRED =
  'La durée de validité de votre Code Secret provisoire est arrivée à expiration.\n  \n\n';

/**
 * Companies ask their account manager for a new code, private customers an agency or the telephone service.
 */
export class ExpiredProvisionalPasswordError extends refusal({
  name: 'ExpiredProvisionalPasswordError',
  reasons: ['mdptmp_expire'],
}) {
  /**
   * These fields build on each other and are set from top to bottom, so their order matters:
   * `isENTorSAE` needs `appType`, and the sentence needs both `isENTorSAE` and the text for
   * companies.
   */
  appType = getAppType(ZQDeviceInfo.APP_ID);
  isENTorSAE = isForCompanies(this.appType);
  userENTfriendlyMessage = `${PROVISIONAL_CODE_EXPIRED}Merci de bien vouloir reformuler votre demande en contactant votre Chargé d'Affaires ou le Service Client par téléphone. `;
  /**
   * Replaces the value from the base, because the sentence depends on the application and can't be
   * a fixed `sentence` above.
   */
  override userFriendlyMessage = this.isENTorSAE
    ? this.userENTfriendlyMessage
    : `${PROVISIONAL_CODE_EXPIRED}Veuillez reformuler votre demande en vous rendant dans une agence ou en contactant le Service Client par téléphone au ${customerServiceNumber}.`;
}

/**
 * Checks the class, not the name, so a plain object with the same fields doesn't pass. After it,
 * TypeScript allows `action` and `userFriendlyMessageENT`.
 */
export const isEchecAuthentError = (value: unknown): value is EchecAuthentError =>
  value instanceof EchecAuthentError;
export const isAutreClientJetonError = (value: unknown): value is AutreClientJetonError =>
  value instanceof AutreClientJetonError;
