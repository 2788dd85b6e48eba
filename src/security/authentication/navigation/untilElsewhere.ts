import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { isAtStep } from '@/shared/presence/useIsAtStep';

/**
 * Ends with the customer's stay at a screen, also when that stays open beneath another one. Once a sign-in is open, it says
 * itself what it means to leave.
 */
export const untilElsewhere = (step: string): AbortController => {
  const stay = new AbortController();
  const stopFollowing = ReactNavigationHelper.navigationRef.addListener('state', () => {
    if (AuthNavigationHelper.isOpen()) {
      stopFollowing();
    } else if (!isAtStep(step)) {
      stay.abort();
    }
  });
  stay.signal.addEventListener('abort', stopFollowing);
  return stay;
};
