import { useAnswerOnFocus } from '@zq/core';
import { isUserHasAcceptedAnalyticsPrivacy } from './privacyConsent';

/**
 * Returns true once it is known that the customer has accepted the analytics. Until then it returns false, so
 * that a customer who has lost a card gets help at once.
 */
export const useHasAcceptedAnalytics = (): boolean =>
  useAnswerOnFocus(isUserHasAcceptedAnalyticsPrivacy, false);
