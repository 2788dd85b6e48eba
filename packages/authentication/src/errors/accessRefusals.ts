import { AbstractUserFriendlyError } from '@zq/core';

/** The bank refuses this customer's access, whatever they sign in with. */
export class PasAccesBadError extends AbstractUserFriendlyError {
  override name = 'PasAccesBadError';
  userFriendlyMessage =
    "Votre contrat ne vous donne pas accès à l'application mobile. Veuillez contacter votre conseiller en agence.";
}

export class AccesBloqueError extends AbstractUserFriendlyError {
  override name = 'AccesBloqueError';
  userFriendlyMessage = 'Votre accès est bloqué. Veuillez contacter votre conseiller en agence.';
}

export class AccesSuspenduError extends AbstractUserFriendlyError {
  override name = 'AccesSuspenduError';
  userFriendlyMessage = 'Votre accès est suspendu. Veuillez contacter votre conseiller en agence.';
}
