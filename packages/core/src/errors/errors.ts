import { useSyncExternalStore } from 'react';
import type { ServerStatus } from '../transport/envelope';

/** Base of every error of the application. */
export class AbstractError extends Error {}

/** An error that carries the French sentence shown to the customer. */
export abstract class AbstractUserFriendlyError extends AbstractError {
  abstract userFriendlyMessage: string;
}

export class TechnicalError extends AbstractError {
  override name = 'TechnicalError';
  userFriendlyMessage = 'Le service est momentanément indisponible. Veuillez réessayer ultérieurement.';
}

/** No answer came, or none that can be read: the bank may have done what it was asked. */
export class UnansweredError extends TechnicalError {}

/** A failure whose message the customer has already seen: screens show nothing more. */
export class ConsumedError extends AbstractError {
  override name = 'ConsumedError';

  constructor(readonly error: Error) {
    super(error.message);
  }
}

export const isConsumedError = (value: unknown): value is ConsumedError => value instanceof ConsumedError;

let signIns = 0;
const listeners = new Set<() => void>();

/** The customer has signed in: what they held back before can be had now. */
export const noteSignIn = (): void => {
  signIns += 1;
  listeners.forEach((listener) => listener());
};

const listenToSignIns = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** How often anybody has signed in since the start. */
export const useSignIns = (): number => useSyncExternalStore(listenToSignIns, () => signIns);

/**
 * The customer has left a demand of the bank unmet, say for a sign-in: what they asked for was not done. They know why,
 * so nothing is said of it, and what they had before them stays.
 */
export class HeldBackError extends ConsumedError {
  override name = 'HeldBackError';
  readonly signInsBefore = signIns;
}

export const wasHeldBack = (error: unknown): boolean => error instanceof HeldBackError;

/** Whether the customer has signed in since: a screen then asks again by itself. */
export const isHeldBackNoLonger = (error: unknown): boolean =>
  error instanceof HeldBackError && error.signInsBefore !== signIns;

/** The bank interrupted the service (reason "err_is"); its `action` is the sentence to show. */
export class InterruptionServiceError extends AbstractUserFriendlyError {
  override name = 'InterruptionServiceError';
  userFriendlyMessage: string;

  constructor(readonly commun: Partial<ServerStatus>) {
    super(commun.raison ?? undefined);
    this.userFriendlyMessage = commun.action || new TechnicalError().userFriendlyMessage;
  }
}

/** The bank declared a step-up procedure unavailable on this device. */
export class UnavailablePhoneError extends AbstractError {
  override name = 'UnavailablePhoneError';

  constructor(readonly reason: string) {
    super(reason);
  }
}

const SERVICE_UNAVAILABLE = 'Service momentanément indisponible. Merci de réessayer ultérieurement.';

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
