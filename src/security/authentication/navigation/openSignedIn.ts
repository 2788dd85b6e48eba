import { handleRemoteFailure } from '@zq/components';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';
import { navigateWithAuthenticationTo } from './navigateWithAuthenticationTo';

/** From a signed-out screen to a place behind the sign-in. */
export const openSignedIn = async (place: { screen: string; params?: object }): Promise<void> => {
  await navigateWithAuthenticationTo(Routes.MainAppSection, place);
  // Nobody else says that the bank refused the level check itself.
  handleRemoteFailure(rootStore().authInfoStore.remoteGetAuthInfo);
};
