import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper, SessionManager } from '@zq/core';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { isApprovalOf, isApprovalOpen } from '@/shared/presence/openApprovals';

/**
 * An approval that is open stays as it is when it is asked for again: whoever waits for its outcome would take a new one
 * for a refusal. False when the place is none, or not open in this session.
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
  const { routes } = ReactNavigationHelper.navigationRef.getRootState()!;
  const upToIt = routes.findIndex(isApprovalOf(transactionId)) + 1;
  // A sign-in that lies over it is its own.
  if (!routes.slice(upToIt).every(AuthNavigationHelper.isSignIn)) {
    ReactNavigationHelper.changeRootRoutes((all) => all.slice(0, upToIt));
  }
  return true;
};
