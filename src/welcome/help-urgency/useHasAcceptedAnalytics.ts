import { useEffect, useState } from 'react';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/shared/analytics';

/**
 * Returns true once it is known that the customer has accepted the analytics. Until then it returns false, so
 * that a customer who has lost a card gets help at once.
 */
export const useHasAcceptedAnalytics = (): boolean => {
  const [hasAccepted, setHasAccepted] = useState(false);
  useEffect(() => {
    void isUserHasAcceptedAnalyticsPrivacy().then(setHasAccepted);
  }, []);
  return hasAccepted;
};
