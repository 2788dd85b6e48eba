import { ReactNavigationHelper } from '@zq/core';
import { AuthenticationQueueManager } from '../pipeline/AuthenticationQueueManager';
import type { SignInScreenParameters } from '../pipeline/openSignInScreen';
import { AuthenticationTaskCancelResult } from '../pipeline/task';
import { AuthNavigationHelper } from './AuthNavigationHelper';

/**
 * Closes the sign-in that is open, because the customer does something else that may need its own. Its
 * procedures end at once, so its screens have nothing left to do when they close. Returns true if one was open.
 */
export const endOpenSignIn = (): boolean => {
  if (!AuthNavigationHelper.isOpen()) {
    return false;
  }
  const open = ReactNavigationHelper.getRootRoutes().filter(AuthNavigationHelper.isSignIn);
  AuthNavigationHelper.reset();
  AuthenticationQueueManager.clearRecovery();
  open.forEach(({ params }) => {
    const { progress, endAuthentication } = (params ?? {}) as Partial<SignInScreenParameters>;
    progress?.moveTo('over');
    endAuthentication?.(AuthenticationTaskCancelResult);
  });
  return true;
};
