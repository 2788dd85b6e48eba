import {
  buildAuthAndNavigationServiceConfigurer,
  buildNavigateWithAuthentication,
  type AuthAndNavigationServiceConfigurer,
} from '@zq/authentication';
import { handleRemoteFailure } from '@zq/components';
import { rootStore } from '@/shared/store/access';

/** Prepares the two steps to a screen. Shows an error if the bank refuses the check of the level. */
export const authAndNavigationServiceConfigurer: AuthAndNavigationServiceConfigurer = (name, params) => {
  const stores = rootStore();
  const { authenticate, navigate } = buildAuthAndNavigationServiceConfigurer(stores)(name, params);
  return {
    authenticate: async (options) => {
      const isAuthenticated = await authenticate(options);
      if (!isAuthenticated) {
        handleRemoteFailure(stores.authInfoStore.remoteGetAuthInfo);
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
