/*
 * Turns the reason in a refused biometric sign-in into an error with a French sentence for the
 * customer and a mark, `lost`, that says how much stored data is no longer valid. `keyRefusal`
 * builds the base class of each error, and `generateError` picks the class by its reasons. Nothing
 * is deleted here: `lost` only informs the code that handles the error.
 */
import { findRefusal, refusal, type Refusal } from '@zq/authentication';

/** Data for the sign-in by biometrics that is no longer valid after a refusal. */
type Lost = 'nothing' | 'token' | 'everything';

const USE_SECRET_CODE = 'Veuillez vous connecter avec votre code secret.';

/**
 * Each call creates a new base class, so `instanceof` tells the errors apart. The advice to use
 * the secret code is added here, so the sentences passed in must leave it out.
 */
const keyRefusal = (name: string, reasons: string[], sentence: string, lost: Lost = 'nothing') =>
  class extends refusal({ name, reasons, sentence: `${sentence} ${USE_SECRET_CODE}` }) {
    readonly lost = lost;
  };

/**
 * Also stands for reasons that no other class claims. It keeps the default `lost`, so a passing
 * fault costs the customer nothing.
 */
export class KtokenTechnicalError extends keyRefusal(
  'KtokenTechnicalError',
  ['err_tech'],
  "L'authentification biométrique est momentanément indisponible.",
) {}

export class ExpiredKtokenError extends keyRefusal(
  'ExpiredKtokenError',
  ['ktoken_expired'],
  'Votre authentification biométrique a expiré.',
  'token',
) {}

export class InvalidKtokenError extends keyRefusal(
  'InvalidKtokenError',
  ['ktoken_invalid'],
  "Votre authentification biométrique n'est plus valide.",
  'token',
) {}

export class RevokedKtokenError extends keyRefusal(
  'RevokedKtokenError',
  ['ktoken_revoked'],
  'Votre authentification biométrique a été révoquée.',
  'token',
) {}

/**
 * Loses everything and not just the token, unlike an expired, invalid or revoked one: here the
 * sentence asks for a new activation.
 */
export class ObsoleteKtokenError extends keyRefusal(
  'ObsoleteKtokenError',
  ['ktoken_obsolete'],
  "L'authentification biométrique doit être activée à nouveau sur cet appareil.",
  'everything',
) {}

export class ForbiddenTerminalError extends keyRefusal(
  'ForbiddenTerminalError',
  ['forbidden_terminal'],
  "L'authentification biométrique n'est plus autorisée sur cet appareil.",
  'everything',
) {}

export class ForbiddenClientError extends keyRefusal(
  'ForbiddenClientError',
  ['forbidden_client'],
  "L'authentification biométrique n'est pas autorisée pour votre accès.",
  'everything',
) {}

export class ForbiddenMethodError extends keyRefusal(
  'ForbiddenMethodError',
  ['forbidden_method'],
  "L'authentification biométrique n'est pas autorisée.",
  'everything',
) {}

/**
 * Error of a prompt that the customer has cancelled, or that didn't recognise them.
 * Their token is still valid.
 */
export class CancelBiometricAuthError extends keyRefusal(
  'CancelBiometricAuthError',
  [],
  "L'authentification biométrique a été annulée.",
) {}

/** Error of a device that no longer releases the token. */
export class SecurityError extends keyRefusal(
  'SecurityError',
  [],
  "L'authentification biométrique n'est plus disponible sur cet appareil.",
) {}

export type KtokenError = Refusal & { readonly lost: Lost };

/**
 * A new class with reasons must be added here, or its reasons end up as a technical error. The
 * cancellation and security errors are absent because they have no reasons to match.
 */
const findKeyRefusal = findRefusal<KtokenError>([
  ExpiredKtokenError,
  InvalidKtokenError,
  ObsoleteKtokenError,
  RevokedKtokenError,
  ForbiddenTerminalError,
  ForbiddenClientError,
  ForbiddenMethodError,
]);

/**
 * For example, "ktoken_expired" gives an `ExpiredKtokenError` with `lost` at "token", while null
 * or an unknown reason gives a `KtokenTechnicalError` with "nothing".
 */
export const generateError = (raison?: string | null): KtokenError =>
  findKeyRefusal(raison) ?? new KtokenTechnicalError(raison ?? undefined);
