import { storage } from '@zq/core';
import { analytics, crashlytics } from '@zq/platform';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/shared/analytics';

/** Lets what is measured be put together for a customer who agreed to that. */
export const setAnalyticsUser = async (): Promise<void> => {
  const idStat = storage.User.getItem('idStat');
  if (idStat && (await isUserHasAcceptedAnalyticsPrivacy())) {
    await analytics.setUserId(idStat);
    crashlytics.setUserId(idStat);
  }
};
