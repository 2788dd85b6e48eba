import { useRoute } from '@react-navigation/native';
import { Either, type ServerAnswer } from '@zq/core';

export type VkCredentials = {
  /** Eight digits, or the masked number of a remembered customer. */
  userId: string;
  rememberMe: boolean;
  /** Cryptogram of the keypad. */
  crypto: string;
  /** The secret code, as the keypad writes it. */
  codsec: readonly string[];
};

type SignInRouteParameters = {
  performAuthentication?: (credentials: VkCredentials) => Promise<Either<Error, ServerAnswer>>;
};

/**
 * Signs in through the function that the running procedure handed to the screen. It ends when the success or failure
 * has been dealt with.
 */
export const useVkAuthentication = (
  onSuccess: (answer: ServerAnswer) => void | Promise<void>,
  onFailure: (error: Error) => void,
) => {
  const { performAuthentication } = (useRoute().params ?? {}) as SignInRouteParameters;
  return async (credentials: VkCredentials): Promise<void> => {
    const outcome = await performAuthentication?.(credentials).catch((error: Error) => Either.left(error));
    if (outcome) {
      await Either.fold(outcome, onFailure, onSuccess);
    }
  };
};
