import { storage } from '@zq/core';
import { analytics, crashlytics } from '@zq/platform';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/shared/analytics';

/** Adds the customer's identifier to the analytics and the crash reports, if they have agreed to that. */
export const setAnalyticsUser = async (): Promise<void> => {
  const idStat = storage.User.getItem('idStat');
  if (idStat && (await isUserHasAcceptedAnalyticsPrivacy())) {
    await analytics.setUserId(idStat);
    crashlytics.setUserId(idStat);
  }
};
