/*
 * Turns the reason with which the bank refuses a code into an error with a sentence for the
 * customer. `generateError` looks the reason up among the classes made by `refusal`, and falls
 * back to a technical error. The sign-in screen shows the sentence, and uses `mustResetCsaSteps`
 * to decide whether closing the message leads back to its first step.
 */
import { findRefusal } from '@zq/authentication';
import { AbstractUserFriendlyError } from '@zq/core';

/** Refusal of the services for codes by SMS. */
export abstract class AbstractCsaError extends AbstractUserFriendlyError {
  constructor(readonly raison: string) {
    // The reason becomes `message`. The sentence for the customer stays apart, in
    // `userFriendlyMessage`.
    super(raison);
  }

  /**
   * Returns true if the code that was sent is no longer valid. The customer must then request another one.
   */
  mustResetCsaSteps(): boolean {
    return false;
  }
}

/**
 * Makes the base class for one refusal. It extends `AbstractCsaError`, so one `instanceof` check
 * covers them all. Without `mustReset` the typed code stays on the screen, as for 4031, where the
 * customer only corrects it.
 */
const refusal = (name: string, reasons: string[], sentence: string, mustReset = false) =>
  class extends AbstractCsaError {
    static readonly reasons = reasons;
    override name = name;
    userFriendlyMessage = sentence;

    override mustResetCsaSteps() {
      return mustReset;
    }
  };

export class CsaIncorrectError extends refusal(
  'CsaIncorrectError',
  ['4031'],
  'Le code de sécurité saisi est incorrect. Veuillez le saisir à nouveau.',
) {}

export class CsaBloqueError extends refusal(
  'CsaBloqueError',
  ['4032', 'csa_bloque'],
  'Suite à la saisie successive de Codes Sécurité erronés, votre demande a été annulée.\n  Nous vous invitions à renouveler la procédure de demande de Code Sécurité.',
  true,
) {}

export class CsaBlocageGlobalError extends refusal(
  'CsaBlocageGlobalError',
  ['4033', 'seuil_global_csa'],
  "Suite à la saisie successive de Codes Sécurité erronés, l'accès à cette fonctionnalité est bloqué jusqu'à demain pour des raisons de sécurité.",
) {}

export class CsaPerimeError extends refusal(
  'CsaPerimeError',
  ['4034', '4037'],
  "Le Code Sécurité saisi n'est plus valide. Merci de bien vouloir renouveler votre demande de Code Sécurité.",
  true,
) {}

export class TsNonActiveError extends refusal(
  'TsNonActiveError',
  ['4035'],
  "Votre numéro de téléphone sécurité n'est pas activé pour cette opération. Nous vous invitons à saisir votre code d'activation.",
) {}

export class TsNonDeclareError extends refusal(
  'TsNonDeclareError',
  ['4036'],
  "Nous n'avons pas de numéro de téléphone déclaré. Nous vous invitons à renouveler la procédure l'enregistrement de votre numéro de téléphone sécurité.",
) {}

export class CsaTechnicalError extends refusal(
  'CsaTechnicalError',
  ['err_tech'],
  'Le service est momentanément indisponible. Merci de bien vouloir renouveler votre demande de Code Sécurité.',
  true,
) {}

/**
 * `CsaTechnicalError` is left out because it is the fallback: `err_tech` matches nothing here and
 * reaches it that way.
 */
const findCsaRefusal = findRefusal([
  CsaIncorrectError,
  CsaBloqueError,
  CsaBlocageGlobalError,
  CsaPerimeError,
  TsNonActiveError,
  TsNonDeclareError,
]);

/**
 * Keeps the reason even in the fallback: `ts_non_active` is in no list, so it gives a
 * `CsaTechnicalError` whose `raison` is still `ts_non_active`.
 */
export const generateError = (raison: string): AbstractCsaError =>
  findCsaRefusal(raison) ?? new CsaTechnicalError(raison);
