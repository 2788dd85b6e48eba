import { handleRemoteFailure } from '@zq/components';
import type { NavigationTarget } from '@/shared/navigation/inTab';
import { rootStore } from '@/shared/store/access';
import { navigateWithAuthenticationTo } from './navigateWithAuthenticationTo';

/** From a signed-out screen to a place behind the sign-in. */
export const openSignedIn = async ({ name, params }: NavigationTarget): Promise<void> => {
  await navigateWithAuthenticationTo(name, { ...params });
  // Nobody else says that the bank refused the level check itself.
  handleRemoteFailure(rootStore().authInfoStore.remoteGetAuthInfo);
};
