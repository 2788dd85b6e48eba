import { CommonActions } from '@react-navigation/native';
import { Modal } from '@zq/components';
import { ENV, Fetcher, ReactNavigationHelper, RequestServiceBase, clearSessionCookies } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { Routes } from '@/shared/navigation/routes';
import { forgetCustomer } from '@/shared/session/forgetCustomer';

/** Signs the customer out on this device. The stores are emptied when the entry screen mounts. */
export const signOut = async (): Promise<void> => {
  // A late answer would bring the session's cookies back.
  RequestServiceBase.abortAll();
  try {
    await clearSessionCookies(ENV.zqSiteBaseUrl);
  } catch (error) {
    crashlytics.recordError(error, 'signOut#clearSessionCookies');
  }
  Fetcher.setMode('sequential');
  ReactNavigationHelper.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: Routes.AppEntryLoading, params: { cleanUp } }] }),
  );
};

const cleanUp = () => {
  Modal.closeAll();
  forgetCustomer({ emptying: 'resetAfterSignOut' });
};
