import { useRoute } from '@react-navigation/native';
import { Either, type ServerAnswer } from '@zq/core';

type SignInRouteParameters<Credentials> = {
  performAuthentication?: (credentials: Credentials) => Promise<Either<Error, ServerAnswer>>;
};

/**
 * For a sign-in screen: signs in through the function that the running procedure handed to it. It ends when the success
 * or failure has been dealt with.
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
