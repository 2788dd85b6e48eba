import { useEffect, useState } from 'react';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/shared/analytics';

/** Asked at each opening. Nobody waits for the answer: whoever has lost a card needs help at once. */
export const useHasAcceptedAnalytics = (): boolean => {
  const [hasAccepted, setHasAccepted] = useState(false);
  useEffect(() => {
    void isUserHasAcceptedAnalyticsPrivacy().then(setHasAccepted);
  }, []);
  return hasAccepted;
};
