import { useRoute } from '@react-navigation/native';
import { Either, type ServerAnswer } from '@zq/core';

type SignInRouteParameters<Credentials> = {
  performAuthentication?: (credentials: Credentials) => Promise<Either<Error, ServerAnswer>>;
};

/**
 * Returns a function with which a sign-in screen signs the customer in. It calls `performAuthentication`,
 * which the procedure has passed to the screen. It resolves once `onSuccess` or `onFailure` has ended.
 */
// oxlint-disable-next-line typescript/no-unnecessary-type-parameters -- each screen names what it asks for
export const usePerformAuthentication = <Credentials = void>(
  onSuccess: (answer: ServerAnswer) => void | Promise<void>,
  onFailure: (error: Error) => void,
) => {
  const { performAuthentication } = (useRoute().params ?? {}) as SignInRouteParameters<Credentials>;
  return async (credentials: Credentials): Promise<void> => {
    const outcome = await performAuthentication?.(credentials).catch((error: Error) => Either.left(error));
    if (outcome) {
      await Either.fold(outcome, onFailure, onSuccess);
    }
  };
};
