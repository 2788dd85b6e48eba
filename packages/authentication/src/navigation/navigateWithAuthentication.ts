import { useRoute } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import type { AuthenticationResult } from '../pipeline/task';
import type { AuthAndNavigationServiceConfigurer } from './authAndNavigationServiceConfigurer';
import type { AuthenticationNavigationStore } from './AuthenticationNavigationStore';
import { AuthNavigationHelper } from './AuthNavigationHelper';

export type NavigateWithAuthentication = (
  route: string,
  params?: { authServicePrefix?: string; [name: string]: unknown },
  /** Aborts when the customer no longer waits for the screen. */
  signal?: AbortSignal,
) => Promise<void>;

/**
 * Returns a function that opens a screen once the customer has signed in, unless they no longer wait for it.
 */
export const buildNavigateWithAuthentication =
  (configurer: AuthAndNavigationServiceConfigurer): NavigateWithAuthentication =>
  async (route, params, signal) => {
    const { authenticate, navigate } = configurer(route, params);
    const isAuthenticated = await authenticate({ authServicePrefix: params?.authServicePrefix, signal });
    if (isAuthenticated && !signal?.aborted) {
      navigate();
    }
    if (isAuthenticated) {
      // The new screen has replaced only the sign-in screen in front. An earlier step can still be open below
      // it. If a page of the bank has cancelled the navigation, no new screen has opened at all.
      AuthNavigationHelper.reset();
    }
  };

export const useNavigateWithAuthentication = (
  configurer: AuthAndNavigationServiceConfigurer,
): NavigateWithAuthentication => useMemo(() => buildNavigateWithAuthentication(configurer), [configurer]);

type SignInRouteParameters = { endAuthentication?: (result: AuthenticationResult) => void };

/**
 * Returns a function with which a sign-in screen ends its procedure and closes. If a navigation waits
 * for this sign-in, the new screen replaces the sign-in. Otherwise the customer is back on the page
 * whose request needed it.
 */
export const useEndAuthenticationNavigation = (
  authenticationNavigationStore: Pick<AuthenticationNavigationStore, 'authenticationUnderWay'>,
) => {
  // `useRoute`, because a further step may have replaced this screen before its procedure ends.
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
