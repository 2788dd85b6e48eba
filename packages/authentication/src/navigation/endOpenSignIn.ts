import { AuthenticationQueueManager } from '../pipeline/AuthenticationQueueManager';
import { AuthNavigationHelper } from './AuthNavigationHelper';

/**
 * Closes the sign-in that is open, because the customer does something else that may need its own.
 * Returns true if one was open.
 */
export const endOpenSignIn = (): boolean => {
  const isOpen = AuthNavigationHelper.isOpen();
  if (isOpen) {
    AuthNavigationHelper.reset();
    AuthenticationQueueManager.clearRecovery();
  }
  return isOpen;
};
