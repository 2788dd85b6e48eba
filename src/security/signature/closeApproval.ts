import { ReactNavigationHelper } from '@zq/core';
import { isApprovalOf, isApprovalOpen } from '@/shared/presence/openApprovals';

/**
 * Closes the screen of an approval. After the customer has approved, the screen stays open until the
 * caller's own request is answered. The caller then calls this function, even if the request has failed,
 * before it opens another screen.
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
    // A link, for example, has opened another screen over the approval. The customer
    // must not come back to it.
    ReactNavigationHelper.changeRootRoutes((routes) => routes.filter((route) => !isItsScreen(route)));
  }
};
