import { followedValue } from '@zq/platform';
import type { ServerStatus } from '../transport/envelope';

/** Base class of all errors of the application. */
export class AbstractError extends Error {}

/** Error with the French sentence that the customer reads. */
export abstract class AbstractUserFriendlyError extends AbstractError {
  abstract userFriendlyMessage: string;
}

/** Returns the sentence for the customer, or undefined if the error has none. */
export const userFriendlyMessageOf = (error: Error): string | undefined =>
  (error as Partial<AbstractUserFriendlyError>).userFriendlyMessage;

export class TechnicalError extends AbstractError {
  override name = 'TechnicalError';
  userFriendlyMessage = 'Le service est momentanément indisponible. Veuillez réessayer ultérieurement.';
}

/** Error of a request without a usable answer. The bank may still have done what it was asked. */
export class UnansweredError extends TechnicalError {}

/** Error whose message the customer has already seen. Screens show nothing more. */
export class ConsumedError extends AbstractError {
  override name = 'ConsumedError';

  constructor(readonly error: Error) {
    super(error.message);
  }
}

export const isConsumedError = (value: unknown): value is ConsumedError => value instanceof ConsumedError;

const signIns = followedValue(0);

/**
 * Reports that a customer has signed in. Data that could not load, because they had given up a sign-in, can
 * now load again.
 */
export const noteSignIn = (): void => signIns.set(signIns.get() + 1);

/**
 * Returns how many sign-ins there have been since the start. Renders the component again after each of them.
 */
export const useSignIns = (): number => signIns.useValue();

/**
 * Error of a request that the bank didn't carry out, because the customer didn't meet its demand, for example
 * for a sign-in. They know why, so no message is shown, and the screen keeps what it showed. A read that was
 * under way when the session ended fails with it, too.
 */
export class SignInMissingError extends ConsumedError {
  override name = 'SignInMissingError';
  readonly signInsBefore = signIns.get();
}

export const isSignInMissing = (error: unknown): error is SignInMissingError =>
  error instanceof SignInMissingError;

/**
 * True if a request failed with a `SignInMissingError` and the customer has signed in since. A screen then
 * loads its data again.
 */
export const hasSignedInSince = (error: unknown): error is SignInMissingError =>
  error instanceof SignInMissingError && error.signInsBefore !== signIns.get();

/**
 * Error for a service that the bank has interrupted (reason "err_is"). Its `action` is the sentence to show.
 */
export class InterruptionServiceError extends AbstractUserFriendlyError {
  override name = 'InterruptionServiceError';
  userFriendlyMessage: string;

  constructor(readonly commun: Partial<ServerStatus>) {
    super(commun.raison ?? undefined);
    this.userFriendlyMessage = commun.action || new TechnicalError().userFriendlyMessage;
  }
}

/** Error of a sign-in by SMS if the bank can't send a code to the customer's phone. `reason` says why. */
export class UnavailablePhoneError extends AbstractError {
  override name = 'UnavailablePhoneError';

  constructor(readonly reason: string) {
    super(reason);
  }
}

/** Sentence for the customer if a service fails and the bank gives no other reason. */
export const SERVICE_UNAVAILABLE = 'Service momentanément indisponible. Merci de réessayer ultérieurement.';

export class HTTPError extends AbstractUserFriendlyError {
  userFriendlyMessage = SERVICE_UNAVAILABLE;
}

export class NetworkError extends AbstractUserFriendlyError {
  userFriendlyMessage = 'Une erreur est survenue.\nMerci de réessayer.';
}

export class ResponseFormatError extends AbstractUserFriendlyError {
  userFriendlyMessage = SERVICE_UNAVAILABLE;
}

export class SlowNetworkError extends AbstractUserFriendlyError {
  userFriendlyMessage = 'Connexion lente. Merci de vérifier votre connexion internet avant de réessayer.';
}
