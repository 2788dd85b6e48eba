import { AuthNavigationHelper } from '../navigation/AuthNavigationHelper';
import { isBeingChecked } from '../services/sendSignIn';
import {
  AuthenticationTaskCancelResult,
  type AuthenticationResult,
  type AuthenticationTaskContext,
} from './task';

export type SignInScreenParameters = {
  /** Ends the procedure for which the screen was opened. */
  endAuthentication: (result: AuthenticationResult) => void;
  /**
   * Returns true if a customer who leaves this procedure goes on with the next one. While the bank
   * checks what they have sent, they can only leave the whole sign-in, because the session that the
   * answer brings must end.
   */
  hasNext: () => boolean;
};

/**
 * Opens a sign-in screen, and resolves with the result of its procedure. `prepare` returns the
 * parameters of the screen. Its signal aborts if the customer leaves the procedure, so pass it to all
 * requests of the screen.
 */
export const openSignInScreen = <Parameters extends object>(
  route: string,
  { hasNext = false }: Pick<AuthenticationTaskContext, 'hasNext'>,
  prepare: (signal: AbortSignal) => Omit<Parameters, keyof SignInScreenParameters>,
): Promise<AuthenticationResult> =>
  new Promise((resolve) => {
    const screen = new AbortController();
    const { signal } = screen;
    const endAuthentication = (result: AuthenticationResult) => {
      if (result === AuthenticationTaskCancelResult) {
        screen.abort();
      }
      resolve(result);
    };
    AuthNavigationHelper.navigate(route, {
      ...prepare(signal),
      endAuthentication,
      hasNext: () => hasNext && !isBeingChecked(signal),
    });
  });
