import { useRoute } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import type { AuthenticationResult } from '../pipeline/task';
import type { AuthAndNavigationServiceConfigurer } from './authAndNavigationServiceConfigurer';
import type { AuthenticationNavigationStore } from './AuthenticationNavigationStore';
import { AuthNavigationHelper } from './AuthNavigationHelper';

export type NavigateWithAuthentication = (
  route: string,
  params?: { authServicePrefix?: string; [name: string]: unknown },
  /** Ends when the customer no longer waits for the screen. */
  signal?: AbortSignal,
) => Promise<void>;

/** Opens a screen after the customer has signed in, unless they no longer wait for it. */
export const buildNavigateWithAuthentication =
  (configurer: AuthAndNavigationServiceConfigurer): NavigateWithAuthentication =>
  async (route, params, signal) => {
    const { authenticate, navigate } = configurer(route, params);
    const isAuthenticated = await authenticate({ authServicePrefix: params?.authServicePrefix, signal });
    if (isAuthenticated && !signal?.aborted) {
      navigate();
    }
    if (isAuthenticated) {
      // The place takes that of the sign-in screen in front. The screen of an earlier step can lie beneath, and after a
      // check by the bank no place opens at all.
      AuthNavigationHelper.reset();
    }
  };

export const useNavigateWithAuthentication = (
  configurer: AuthAndNavigationServiceConfigurer,
): NavigateWithAuthentication => useMemo(() => buildNavigateWithAuthentication(configurer), [configurer]);

type SignInRouteParameters = { endAuthentication?: (result: AuthenticationResult) => void };

/**
 * For a sign-in screen: ends its task with the bank's answer, and takes the screen away. A navigation that waits for
 * this sign-in puts its own screen in place; otherwise the customer is back on the page whose request asked.
 */
export const useEndAuthenticationNavigation = (
  authenticationNavigationStore: Pick<AuthenticationNavigationStore, 'authenticationUnderWay'>,
) => {
  // The screen's own route: a further step may have taken the screen off the stack before this one ends.
  const { endAuthentication } = (useRoute().params ?? {}) as SignInRouteParameters;
  return useCallback(
    async (answer: AuthenticationResult): Promise<void> => {
      const navigation = authenticationNavigationStore.authenticationUnderWay;
      endAuthentication?.(answer);
      if (!(await navigation)) {
        AuthNavigationHelper.reset();
      }
    },
    [authenticationNavigationStore, endAuthentication],
  );
};
