/*
 * Each class pairs one reason code of the bank with the sentence that the customer reads. No row
 * lists data to delete, so the inherited `mustDelete` methods return false and the stored sign-in
 * data stays.
 */
import { refusal } from './refusal';

// Refusals of a customer's access, whatever they sign in with.

export class PasAccesBadError extends refusal({
  name: 'PasAccesBadError',
  reasons: ['pas_acces_bad'],
  sentence:
    "Votre contrat ne vous donne pas accès à l'application mobile. Veuillez contacter votre conseiller en agence.",
}) {}

export class AccesBloqueError extends refusal({
  name: 'AccesBloqueError',
  reasons: ['acces_bloq'],
  sentence: 'Votre accès est bloqué. Veuillez contacter votre conseiller en agence.',
}) {}

export class AccesSuspenduError extends refusal({
  name: 'AccesSuspenduError',
  reasons: ['acces_susp'],
  sentence: 'Votre accès est suspendu. Veuillez contacter votre conseiller en agence.',
}) {}
