import {
  AbstractError,
  AbstractUserFriendlyError,
  SERVICE_UNAVAILABLE,
  isSuccessResponse,
  type ServerAnswer,
  type StepUpDemand,
  type StepUpProcedure,
} from '@zq/core';

/** Result of a procedure that the customer has left, or that can't go on. The next procedure starts then. */
export const AuthenticationTaskCancelResult = 'CANCELED';

/** "CANCELED", the bank's answer to a successful sign-in, or the error that made the procedure fail. */
export type AuthenticationResult = typeof AuthenticationTaskCancelResult | ServerAnswer | Error;

export type AuthenticationTaskContext = {
  chgtnivauth: Omit<StepUpDemand, 'prefix'> & { prefix?: string };
  procedure: StepUpProcedure;
  /** Procedure that was cancelled just before this one, or "" if there was none. */
  lastCanceledProcedureType: string;
  /** True if the bank offers another procedure with a screen after this one. */
  hasNext?: boolean;
  /** Aborts when the sign-in is given up. */
  signal?: AbortSignal;
};

/** Procedure by which a customer can sign in. `type_proc` is the bank's name for it. */
export type AuthenticationTask = {
  type_proc: string;
  /** True if the procedure needs neither a screen nor the customer. */
  isSilent?: boolean;
  /** Part of the phone that `isAvailable` asks. If it doesn't answer in time, the procedure isn't available. */
  module?: { name: string; limitInMs: number };
  isAvailable: (query: { procedure: StepUpProcedure; procListSize: number }) => Promise<boolean>;
  start: (context: AuthenticationTaskContext) => Promise<AuthenticationResult>;
};

/** Error of a sign-in that was cancelled. */
export class CanceledAuthentError extends Error {
  override name = 'CanceledAuthentError';
}

/** Error of a sign-in for which the device has none of the procedures that the bank offers. */
export class NoProcedureError extends AbstractError {
  override name = 'NoProcedureError';
}

/**
 * Error of a further step whose session has ended meanwhile. The customer must sign in from the beginning.
 */
export class SignInOverError extends AbstractUserFriendlyError {
  override name = 'SignInOverError';
  userFriendlyMessage = SERVICE_UNAVAILABLE;
}

/** True if a request of a further step failed because the sign-in is over. */
export const isSignInOver = (error: Error): boolean => error.cause instanceof SignInOverError;

/**
 * Returns true for the answer to a successful sign-in. An error is never one, even if it has the same fields.
 */
export const isSuccessfulAuthentication = (result: AuthenticationResult): result is ServerAnswer =>
  typeof result === 'object' && result !== null && !(result instanceof Error) && isSuccessResponse(result);
