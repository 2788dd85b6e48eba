import { AuthNavigationHelper } from '../navigation/AuthNavigationHelper';
import { AuthenticationTaskCancelResult, type AuthenticationResult } from './task';

/** By this a screen ends the sign-in for which it was opened. */
export type SignInScreenParameters = { endAuthentication: (result: AuthenticationResult) => void };

/**
 * Has the customer sign in on a screen. Whatever they call for there is given the signal, which ends with "CANCELED": they
 * have left, or go on with another way to sign in.
 */
export const openSignInScreen = <Parameters extends object>(
  route: string,
  prepare: (signal: AbortSignal) => Omit<Parameters, keyof SignInScreenParameters>,
): Promise<AuthenticationResult> =>
  new Promise((resolve) => {
    const screen = new AbortController();
    const endAuthentication = (result: AuthenticationResult) => {
      if (result === AuthenticationTaskCancelResult) {
        screen.abort();
      }
      resolve(result);
    };
    AuthNavigationHelper.navigate(route, { ...prepare(screen.signal), endAuthentication });
  });
