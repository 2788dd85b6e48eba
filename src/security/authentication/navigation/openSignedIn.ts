import { AuthNavigationHelper } from '@zq/authentication';
import { handleRemoteFailure } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import type { NavigationTarget } from '@/shared/navigation/inTab';
import { isAtStep, stepInFront } from '@/shared/presence/useIsAtStep';
import { rootStore } from '@/shared/store/access';
import { navigateWithAuthenticationTo } from './navigateWithAuthenticationTo';

/** From a signed-out screen to a place behind the sign-in, unless the customer goes elsewhere before that opens. */
export const openSignedIn = async ({ name, params }: NavigationTarget): Promise<void> => {
  await navigateWithAuthenticationTo(name, { ...params }, untilElsewhere());
  // Nobody else says that the bank refused the level check itself.
  handleRemoteFailure(rootStore().authInfoStore.remoteGetAuthInfo);
};

/** Ends with the customer's stay at the screen in front. Once a sign-in is open, it says itself what it means to leave. */
const untilElsewhere = (): AbortSignal => {
  const stay = new AbortController();
  const step = stepInFront() ?? '';
  const stopFollowing = ReactNavigationHelper.navigationRef.addListener('state', () => {
    if (AuthNavigationHelper.isOpen()) {
      stopFollowing();
    } else if (!isAtStep(step)) {
      stopFollowing();
      stay.abort();
    }
  });
  return stay.signal;
};
