/*
 * Clears the session cookies, then replaces the whole navigation by the entry screen, which
 * receives `cleanUp` to finish the work.
 */
import { CommonActions } from '@react-navigation/native';
import { AuthenticationQueueManager } from '@zq/authentication';
import { Modal } from '@zq/components';
import { ENV, Fetcher, ReactNavigationHelper, clearSessionCookies } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { Routes } from '@/navigation/routes';
import { rootStore } from '@/store/access';

/** Signs the customer out on this device. The stores are emptied when the entry screen mounts. */
export const signOut = async (): Promise<void> => {
  try {
    await clearSessionCookies(ENV.zqSiteBaseUrl);
  } catch (error) {
    // A failure is only recorded, so the customer still leaves the signed-in screens.
    crashlytics.recordError(error as Error, 'signOut#clearSessionCookies');
  }
  // Set before the entry screen opens, so that its requests already run in this mode.
  Fetcher.setMode('sequential');
  ReactNavigationHelper.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: Routes.AppEntryLoading, params: { cleanUp } }] }),
  );
};

/**
 * Handed over instead of called at once, because the screens being left may still read the stores.
 */
const cleanUp = () => {
  AuthenticationQueueManager.clearRecovery();
  rootStore().resetAfterSignOut();
  Modal.closeAll();
};
