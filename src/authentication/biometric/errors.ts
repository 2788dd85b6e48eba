/*
 * Turns the reason that the bank gives for refusing a biometric sign-in into an error with a
 * sentence for the customer. Each error class is built by `refusal` and carries in `lost` how much
 * of the biometric sign-in has become useless. `generateError` picks the class by the reason. The
 * cancellation and security errors have no reason in that table, so they never come from it.
 */
import { AbstractUserFriendlyError } from '@zq/core';

/** What of the biometric sign-in is of no more use on this device after a refusal. */
type Lost = 'nothing' | 'token' | 'everything';

/**
 * Ends the message of every refusal, so the sentences below name only the cause.
 */
const USE_SECRET_CODE = 'Veuillez vous connecter avec votre code secret.';

/**
 * Each call makes a separate class, so `instanceof` can tell the errors apart, as the biometric
 * screen does for a cancellation. Without a third argument nothing is lost, and the customer can
 * try again later.
 */
const refusal = (name: string, sentence: string, lost: Lost = 'nothing') =>
  class extends AbstractUserFriendlyError {
    override name = name;
    userFriendlyMessage = `${sentence} ${USE_SECRET_CODE}`;
    readonly lost = lost;
  };

/**
 * Also stands for a reason that is missing or unknown, so it must not cost the customer the token.
 */
export class KtokenTechnicalError extends refusal(
  'KtokenTechnicalError',
  "L'authentification biométrique est momentanément indisponible.",
) {}

export class ExpiredKtokenError extends refusal(
  'ExpiredKtokenError',
  'Votre authentification biométrique a expiré.',
  'token',
) {}

export class InvalidKtokenError extends refusal(
  'InvalidKtokenError',
  "Votre authentification biométrique n'est plus valide.",
  'token',
) {}

export class RevokedKtokenError extends refusal(
  'RevokedKtokenError',
  'Votre authentification biométrique a été révoquée.',
  'token',
) {}

/**
 * From here to the forbidden method, a new token alone wouldn't help, hence 'everything'.
 */
export class ObsoleteKtokenError extends refusal(
  'ObsoleteKtokenError',
  "L'authentification biométrique doit être activée à nouveau sur cet appareil.",
  'everything',
) {}

export class ForbiddenTerminalError extends refusal(
  'ForbiddenTerminalError',
  "L'authentification biométrique n'est plus autorisée sur cet appareil.",
  'everything',
) {}

export class ForbiddenClientError extends refusal(
  'ForbiddenClientError',
  "L'authentification biométrique n'est pas autorisée pour votre accès.",
  'everything',
) {}

export class ForbiddenMethodError extends refusal(
  'ForbiddenMethodError',
  "L'authentification biométrique n'est pas autorisée.",
  'everything',
) {}

/** The prompt ended without a token, which is still good: the customer did not want to, or was not recognised. */
export class CancelBiometricAuthError extends refusal(
  'CancelBiometricAuthError',
  "L'authentification biométrique a été annulée.",
) {}

/** The device no longer gives the token to its owner. */
export class SecurityError extends refusal(
  'SecurityError',
  "L'authentification biométrique n'est plus disponible sur cet appareil.",
) {}

/**
 * Lets callers read `lost` without knowing the class.
 */
export type KtokenError = AbstractUserFriendlyError & { readonly lost: Lost };

/** What each reason of the bank means. */
const refusals = new Map<string | null | undefined, new (raison?: string) => KtokenError>([
  ['err_tech', KtokenTechnicalError],
  ['ktoken_expired', ExpiredKtokenError],
  ['ktoken_invalid', InvalidKtokenError],
  ['ktoken_obsolete', ObsoleteKtokenError],
  ['ktoken_revoked', RevokedKtokenError],
  ['forbidden_terminal', ForbiddenTerminalError],
  ['forbidden_client', ForbiddenClientError],
  ['forbidden_method', ForbiddenMethodError],
]);

/**
 * For example, 'ktoken_expired' gives an ExpiredKtokenError that loses the token, while null or an
 * unlisted reason gives a KtokenTechnicalError that loses nothing. The parentheses around the
 * lookup are needed: without them, `new` would apply to `refusals.get` itself.
 */
export const generateError = (raison?: string | null): KtokenError =>
  new (refusals.get(raison) ?? KtokenTechnicalError)(raison ?? undefined);
