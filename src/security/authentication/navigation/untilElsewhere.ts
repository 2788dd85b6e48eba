import { AuthNavigationHelper } from '@zq/authentication';
import { followSheets, isSheetOpen } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { isAtStep } from '@/shared/presence/useIsAtStep';

/**
 * Returns a controller that aborts if the customer leaves the step for another screen, or opens a sheet over
 * it. Once a sign-in is open, the controller no longer aborts, because the sign-in itself decides what
 * happens if they leave.
 */
export const untilElsewhere = (step: string): AbortController => {
  const stay = new AbortController();
  const abortIfLeft = () => {
    if (AuthNavigationHelper.isOpen()) {
      stopFollowing();
    } else if (!isAtStep(step) || isSheetOpen()) {
      stay.abort();
    }
  };
  const followed = [
    ReactNavigationHelper.navigationRef.addListener('state', abortIfLeft),
    followSheets(abortIfLeft),
  ];
  const stopFollowing = () => followed.forEach((stop) => stop());
  stay.signal.addEventListener('abort', stopFollowing);
  return stay;
};
