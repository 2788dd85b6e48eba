import {
  buildAuthAndNavigationServiceConfigurer,
  buildNavigateWithAuthentication,
  type AuthAndNavigationServiceConfigurer,
} from '@zq/authentication';
import { rootStore } from '@/shared/store/access';

export const authAndNavigationServiceConfigurer: AuthAndNavigationServiceConfigurer = (name, params) =>
  buildAuthAndNavigationServiceConfigurer(rootStore())(name, params);

/** Opens a screen for signed-in customers. If needed, the customer signs in first. */
export const navigateWithAuthenticationTo = buildNavigateWithAuthentication(
  authAndNavigationServiceConfigurer,
);
