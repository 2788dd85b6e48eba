/*
 * Hands the customer's sign-in to the running procedure and passes the outcome to one of two
 * callbacks.
 */
import { useRoute } from '@react-navigation/native';
import { Either, type ServerAnswer } from '@zq/core';
import type { OobAuthenticationParameters, OobSignIn } from '../tasks/oobAuthenticationTask';

/** Signs in through the function that the running procedure handed to the screen. */
export const useOobAuthentication = (
  onSuccess: (answer: ServerAnswer) => void | Promise<void>,
  onFailure: (error: Error) => void,
) => {
  const { performAuthentication } = (useRoute().params ?? {}) as Partial<OobAuthenticationParameters>;
  return async (signIn: OobSignIn): Promise<void> => {
    // A rejected promise becomes a left value, so `onFailure` receives both kinds of failure. If
    // the route carries no function, the outcome is undefined and neither callback runs.
    const outcome = await performAuthentication?.(signIn).catch((error: Error) => Either.left(error));
    if (outcome) {
      await Either.fold(outcome, onFailure, onSuccess);
    }
  };
};
