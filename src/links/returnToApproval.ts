import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper, SessionManager } from '@zq/core';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { isApprovalOf, isApprovalOpen } from '@/shared/presence/openApprovals';

/**
 * Returns to an approval that is already open. It isn't opened anew, because the code that waits for its
 * outcome would take that for a refusal. Returns false if the place is no approval, or if it isn't open in
 * this session.
 */
export const returnToApproval = ({ screen, params }: { screen: string; params?: object }): boolean => {
  const { transactionId = '' } = (params ?? {}) as { transactionId?: string };
  if (
    screen !== OobRoutes.VALIDATE_TRANSACTION ||
    SessionManager.hasLastBackgroundTimeExpired() ||
    !isApprovalOpen(transactionId)
  ) {
    return false;
  }
  const routes = ReactNavigationHelper.getRootRoutes();
  const upToIt = routes.findIndex(isApprovalOf(transactionId)) + 1;
  // A sign-in over the approval belongs to it, so it stays open.
  if (!routes.slice(upToIt).every(AuthNavigationHelper.isSignIn)) {
    ReactNavigationHelper.changeRootRoutes((all) => all.slice(0, upToIt));
  }
  return true;
};
