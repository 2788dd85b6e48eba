import { storage } from '@zq/core';
import { analytics, crashlytics } from '@zq/platform';

/** Nobody is asked for their consent yet, so nobody has given it. */
export const isUserHasAcceptedAnalyticsPrivacy = async (): Promise<boolean> => false;

/** Lets what is measured be put together for a customer who agreed to that. */
export const setAnalyticsUser = async (): Promise<void> => {
  const idStat = storage.User.getItem('idStat');
  if (idStat && (await isUserHasAcceptedAnalyticsPrivacy())) {
    await analytics.setUserId(idStat);
    crashlytics.setUserId(idStat);
  }
};
