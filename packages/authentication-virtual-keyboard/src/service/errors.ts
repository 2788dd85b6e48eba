import { AbstractUserFriendlyError, TechnicalError, getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { customerServiceNumber } from './settings';

/** Most refusals differ by their name and the sentence that the customer reads. */
const refusal = (name: string, sentence: string) =>
  class extends AbstractUserFriendlyError {
    override name = name;
    userFriendlyMessage = sentence;
  };

export class EchecAuthentError extends refusal(
  'EchecAuthentError',
  'Veuillez vérifier votre Code Client\net votre Code Secret.',
) {
  userFriendlyMessageENT = 'Veuillez vérifier votre Identifiant Client\net votre Code Secret.';

  /** `action` names another of the bank's applications, or asks to show the way to the help page. */
  constructor(
    raison?: string,
    readonly action?: string | null,
  ) {
    super(raison);
  }
}

export class VkTechnicalError extends TechnicalError {
  override name = 'VkTechnicalError';

  mustDeleteUserInfoData() {
    return true;
  }
}

export class AbonnementEnOppositionError extends refusal(
  'AbonnementEnOppositionError',
  "Votre abonnement est en opposition. Vous n'êtes pas autorisé à accéder à l'application mobile.",
) {}

export class AbonnementResilieError extends refusal(
  'AbonnementResilieError',
  'Votre abonnement a été résilié. Vous n’êtes pas autorisé à accéder à l’application mobile.',
) {}

export class AccesEnOppositionError extends refusal(
  'AccesEnOppositionError',
  "Votre accès est en opposition. Vous n'êtes pas autorisé à accéder à l'application mobile.",
) {}

export class AuthentAutresError extends refusal(
  'AuthentAutresError',
  'Service momentanément indisponible. Merci de réessayer ultérieurement.',
) {}

export class AutreClientJetonError extends refusal(
  'AutreClientJetonError',
  "L'application a déjà été personnalisée avec un autre code client. \n\nPour ajouter à cet accès d'autres comptes (sous mandat ou représentation), nous vous invitons à contacter votre conseiller. \n",
) {
  popinHeight = 350;
}

export class AutreClientProfilError extends refusal(
  'AutreClientProfilError',
  "L'application a déjà été personnalisée avec un autre code client",
) {}

/** Made on the phone when the customer took too long to validate their code. */
export class ExpiredPasswordError extends refusal(
  'ExpiredPasswordError',
  'Attention, vous avez dépassé la durée maximale pour valider votre Code Secret. Merci de recommencer la saisie.',
) {}

export class InscriptionObligatoireError extends refusal(
  'InscriptionObligatoireError',
  'Pour votre premier accès vous devez vous inscrire sur le site internet.',
) {}

export class KeyboardError extends refusal(
  'KeyboardError',
  'Attention, vous avez dépassé la durée maximale pour valider votre code secret, veuillez le ressaisir.',
) {}

export class MaxTryReachedError extends refusal(
  'MaxTryReachedError',
  "Suite à la saisie successive de codes d'accès erronés, l'accès est bloqué. Veuillez contacter votre conseiller en agence.",
) {}

export class IdPPError extends refusal(
  'idPP',
  'Les caractéristiques de votre contrat ne vous donnent pas accès à votre Espace Client.\nVeuillez contacter votre Conseiller en agence ou votre administrateur principal.',
) {}

const PROVISIONAL_CODE_EXPIRED =
  'La durée de validité de votre Code Secret provisoire est arrivée à expiration.\n  \n\n';

/** Companies ask their account manager for a new code, private customers an agency or the telephone service. */
export class ExpiredProvisionalPasswordError extends AbstractUserFriendlyError {
  override name = 'ExpiredProvisionalPasswordError';
  appType = getAppType(ZQDeviceInfo.APP_ID);
  isENTorSAE = this.appType === 'ENT' || this.appType === 'SAE';
  userENTfriendlyMessage = `${PROVISIONAL_CODE_EXPIRED}Merci de bien vouloir reformuler votre demande en contactant votre Chargé d'Affaires ou le Service Client par téléphone. `;
  userFriendlyMessage = this.isENTorSAE
    ? this.userENTfriendlyMessage
    : `${PROVISIONAL_CODE_EXPIRED}Veuillez reformuler votre demande en vous rendant dans une agence ou en contactant le Service Client par téléphone au ${customerServiceNumber}.`;
}

export const isEchecAuthentError = (value: unknown): value is EchecAuthentError =>
  value instanceof EchecAuthentError;
export const isAutreClientJetonError = (value: unknown): value is AutreClientJetonError =>
  value instanceof AutreClientJetonError;
