import { AuthenticationQueueManager } from '../pipeline/AuthenticationQueueManager';
import { AuthNavigationHelper } from './AuthNavigationHelper';

/** Closes an open sign-in for what the customer does next, which may need one of its own. Returns whether one was open. */
export const endOpenSignIn = (): boolean => {
  const isOpen = AuthNavigationHelper.isOpen();
  if (isOpen) {
    AuthNavigationHelper.reset();
    AuthenticationQueueManager.clearRecovery();
  }
  return isOpen;
};
