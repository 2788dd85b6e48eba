import { AuthenticationQueueManager } from '@zq/authentication';
import { RequestServiceBase, clearOldPdfFiles } from '@zq/core';
import { clearPagePhotos } from '@zq/platform';
import { rootStore } from '@/shared/store/access';
import { isSomebodyHere, noteCustomer } from './whoIsHere';

type Departure = {
  emptying?: 'resetAll' | 'resetAfterSignOut' | 'resetForNewcomer';
  /** True if the next customer is already signing in. The requests that wait for that sign-in are theirs. */
  isNextSigningIn?: boolean;
  /** True if the customer may have left a sign-in that the bank still checks. Its answer must arrive. */
  isSignInLeft?: boolean;
};

/**
 * Clears everything that was sent, kept or loaded for a customer who has gone. Nothing of
 * it may reach the next one.
 */
export const forgetCustomer = ({
  emptying = 'resetAll',
  isNextSigningIn = false,
  isSignInLeft = false,
}: Departure = {}): void => {
  RequestServiceBase.abortAll({ exceptUnheard: isSignInLeft });
  if (!isNextSigningIn) {
    AuthenticationQueueManager.clearRecovery();
  }
  rootStore()[emptying]();
  void clearOldPdfFiles();
  void clearPagePhotos();
};

/**
 * Clears everything after a profile was chosen, so that its customer starts from the beginning. If they are
 * the current customer, they stay signed in.
 */
export const forgetForChosen = (): void => {
  const isInUse = isSomebodyHere();
  forgetCustomer();
  if (isInUse) {
    noteCustomer();
  }
};
