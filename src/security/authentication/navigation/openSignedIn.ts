import { handleRemoteFailure } from '@zq/components';
import type { NavigationTarget } from '@/shared/navigation/inTab';
import { stepInFront } from '@/shared/presence/useIsAtStep';
import { rootStore } from '@/shared/store/access';
import { navigateWithAuthenticationTo } from './navigateWithAuthenticationTo';
import { untilElsewhere } from './untilElsewhere';

/** From a signed-out screen to a place behind the sign-in, unless the customer goes elsewhere before that opens. */
export const openSignedIn = async ({ name, params }: NavigationTarget): Promise<void> => {
  await navigateWithAuthenticationTo(name, { ...params }, untilElsewhere(stepInFront() ?? '').signal);
  // Nobody else says that the bank refused the level check itself.
  handleRemoteFailure(rootStore().authInfoStore.remoteGetAuthInfo);
};
