import {
  buildAuthAndNavigationServiceConfigurer,
  buildNavigateWithAuthentication,
  type AuthAndNavigationServiceConfigurer,
} from '@zq/authentication';
import { rootStore } from '@/shared/store/access';

export const authAndNavigationServiceConfigurer: AuthAndNavigationServiceConfigurer = (name, params) =>
  buildAuthAndNavigationServiceConfigurer(rootStore())(name, params);

/** Opens a screen that only an authenticated customer may see. */
export const navigateWithAuthenticationTo = buildNavigateWithAuthentication(
  authAndNavigationServiceConfigurer,
);
