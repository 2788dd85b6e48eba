import {
  AbstractUserFriendlyError,
  isSuccessResponse,
  type ServerAnswer,
  type StepUpDemand,
  type StepUpProcedure,
} from '@zq/core';

/** The customer left the procedure, or it cannot go on: the next one is tried. */
export const AuthenticationTaskCancelResult = 'CANCELED';

/** "CANCELED", the bank's answer to a successful sign-in, or whatever made the procedure fail. */
export type AuthenticationResult = typeof AuthenticationTaskCancelResult | ServerAnswer | Error;

export type AuthenticationTaskContext = {
  chgtnivauth: Omit<StepUpDemand, 'prefix'> & { prefix?: string };
  procedure: StepUpProcedure;
  /** The procedure that the customer left just before this one; "" when there was none. */
  lastCanceledProcedureType: string;
  /** True if the bank offers another procedure with a screen after this one. */
  hasNext?: boolean;
  /** Aborted when nobody waits for the run any more. */
  signal?: AbortSignal;
};

/** One way to sign in, under the bank's name for it. */
export type AuthenticationTask = {
  type_proc: string;
  /** It needs neither a screen nor the customer. */
  isSilent?: boolean;
  isAvailable: (query: { procedure: StepUpProcedure; procListSize: number }) => Promise<boolean>;
  start: (context: AuthenticationTaskContext) => Promise<AuthenticationResult>;
};

/** Every offered procedure was left. */
export class CanceledAuthentError extends Error {
  override name = 'CanceledAuthentError';
}

/** The session ended while the customer was taking a further step: they have to sign in from the beginning. */
export class SignInOverError extends AbstractUserFriendlyError {
  override name = 'SignInOverError';
  userFriendlyMessage = 'Service momentanément indisponible. Merci de réessayer ultérieurement.';
}

/** True if a request of a further step failed because the sign-in is over. */
export const isSignInOver = (error: Error): boolean => error.cause instanceof SignInOverError;

/** Errors can carry the bank's refusal, so an error never counts as success. */
export const isSuccessfulAuthentication = (result: AuthenticationResult): result is ServerAnswer =>
  typeof result === 'object' && result !== null && !(result instanceof Error) && isSuccessResponse(result);
