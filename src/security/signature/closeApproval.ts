import { ReactNavigationHelper } from '@zq/core';
import { isApprovalOf, isApprovalOpen } from '@/shared/presence/openApprovals';

/**
 * After an approval its screen waits for whoever asked for it. They call this once their request was answered, whatever
 * the answer, and then lead on if they have something to show.
 */
export const closeApproval = (transactionId: string): void => {
  const isItsScreen = isApprovalOf(transactionId);
  const current = ReactNavigationHelper.getCurrentRoute();
  if (!current) {
    return;
  }
  if (isItsScreen(current)) {
    ReactNavigationHelper.back();
  } else if (isApprovalOpen(transactionId)) {
    // A link has led the customer on: they must not find it again on their way back.
    ReactNavigationHelper.changeRootRoutes((routes) => routes.filter((route) => !isItsScreen(route)));
  }
};
