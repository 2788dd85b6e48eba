import {
  NoProcedureError,
  buildAuthAndNavigationServiceConfigurer,
  buildNavigateWithAuthentication,
  type AuthAndNavigationServiceConfigurer,
} from '@zq/authentication';
import { handleRemoteFailure } from '@zq/components';
import { RemoteData } from '@zq/core';
import { leaveSignIn } from '@/links/leaveSignIn';
import { rootStore } from '@/shared/store/access';

/** Prepares the two steps to a screen. Shows an error if the bank refuses the check of the level. */
export const authAndNavigationServiceConfigurer: AuthAndNavigationServiceConfigurer = (name, params) => {
  const stores = rootStore();
  const { authenticate, navigate } = buildAuthAndNavigationServiceConfigurer(stores)(name, params);
  return {
    authenticate: async (options) => {
      const isAuthenticated = await authenticate(options);
      if (!isAuthenticated) {
        const outcome = stores.authInfoStore.remoteGetAuthInfo;
        if (RemoteData.isFailure(outcome) && outcome.error.cause instanceof NoProcedureError) {
          // The bank only accepts a step that this device doesn't have. As long as it knows the session, it would
          // demand the same of the next customer.
          leaveSignIn();
        }
        handleRemoteFailure(outcome);
      }
      return isAuthenticated;
    },
    navigate,
  };
};

/** Opens a screen for signed-in customers. If needed, the customer signs in first. */
export const navigateWithAuthenticationTo = buildNavigateWithAuthentication(
  authAndNavigationServiceConfigurer,
);
