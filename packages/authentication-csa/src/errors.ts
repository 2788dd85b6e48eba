import { AbstractUserFriendlyError } from '@zq/core';

/** A refusal of the security-code services. */
export abstract class AbstractCsaError extends AbstractUserFriendlyError {
  constructor(readonly raison: string) {
    super(raison);
  }

  /** The code that was sent is of no more use: the customer has to ask for another one. */
  mustResetCsaSteps(): boolean {
    return false;
  }
}

const refusal = (name: string, sentence: string, mustReset = false) =>
  class extends AbstractCsaError {
    override name = name;
    userFriendlyMessage = sentence;

    override mustResetCsaSteps() {
      return mustReset;
    }
  };

export class CsaIncorrectError extends refusal(
  'CsaIncorrectError',
  'Le code de sécurité saisi est incorrect. Veuillez le saisir à nouveau.',
) {}

export class CsaBloqueError extends refusal(
  'CsaBloqueError',
  'Suite à la saisie successive de Codes Sécurité erronés, votre demande a été annulée.\n  Nous vous invitions à renouveler la procédure de demande de Code Sécurité.',
  true,
) {}

export class CsaBlocageGlobalError extends refusal(
  'CsaBlocageGlobalError',
  "Suite à la saisie successive de Codes Sécurité erronés, l'accès à cette fonctionnalité est bloqué jusqu'à demain pour des raisons de sécurité.",
) {}

export class CsaPerimeError extends refusal(
  'CsaPerimeError',
  "Le Code Sécurité saisi n'est plus valide. Merci de bien vouloir renouveler votre demande de Code Sécurité.",
  true,
) {}

export class TsNonActiveError extends refusal(
  'TsNonActiveError',
  "Votre numéro de téléphone sécurité n'est pas activé pour cette opération. Nous vous invitons à saisir votre code d'activation.",
) {}

export class TsNonDeclareError extends refusal(
  'TsNonDeclareError',
  "Nous n'avons pas de numéro de téléphone déclaré. Nous vous invitons à renouveler la procédure l'enregistrement de votre numéro de téléphone sécurité.",
) {}

export class CsaTechnicalError extends refusal(
  'CsaTechnicalError',
  'Le service est momentanément indisponible. Merci de bien vouloir renouveler votre demande de Code Sécurité.',
  true,
) {}

/** What each reason of the bank means. */
const refusals = new Map<string, new (raison: string) => AbstractCsaError>([
  ['4031', CsaIncorrectError],
  ['4032', CsaBloqueError],
  ['csa_bloque', CsaBloqueError],
  ['4033', CsaBlocageGlobalError],
  ['seuil_global_csa', CsaBlocageGlobalError],
  ['4034', CsaPerimeError],
  ['4037', CsaPerimeError],
  ['4035', TsNonActiveError],
  ['4036', TsNonDeclareError],
]);

export const generateError = (raison: string): AbstractCsaError =>
  new (refusals.get(raison) ?? CsaTechnicalError)(raison);
