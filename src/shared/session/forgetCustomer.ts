import { AuthenticationQueueManager } from '@zq/authentication';
import { RequestServiceBase, clearOldPdfFiles } from '@zq/core';
import { clearPagePhotos } from '@zq/platform';
import { rootStore } from '@/shared/store/access';
import { isSomebodyHere, noteCustomer } from './whoIsHere';

type Departure = {
  emptying?: 'resetAll' | 'resetAfterSignOut' | 'resetForNewcomer';
  /** The next customer signs in already, and the request that waits for it is theirs. */
  isNextSigningIn?: boolean;
};

/** A customer is gone: nothing that was sent, held or loaded for them may reach whoever comes next. */
export const forgetCustomer = ({ emptying = 'resetAll', isNextSigningIn = false }: Departure = {}): void => {
  RequestServiceBase.abortAll();
  if (!isNextSigningIn) {
    AuthenticationQueueManager.clearRecovery();
  }
  rootStore()[emptying]();
  void clearOldPdfFiles();
  void clearPagePhotos();
};

/** Whoever is chosen begins anew. The customer in use already is still signed in: what opens next is theirs. */
export const forgetForChosen = (): void => {
  const isInUse = isSomebodyHere();
  forgetCustomer();
  if (isInUse) {
    noteCustomer();
  }
};
