import { BottomSheet, dismissSheet } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';
import { useHasAcceptedAnalytics } from '@/shared/analytics/useHasAcceptedAnalytics';
import { HelpUrgencyModalContent } from './HelpUrgencyModalContent';

/** Sheet with the same help as `HelpUrgencyScreen`, over the current screen. */
export const HelpUrgencySheet = () => {
  // Closes the sheet if a notification or the browser opens another screen.
  useEffect(() => ReactNavigationHelper.navigationRef.addListener('state', dismissSheet), []);
  return (
    <BottomSheet
      accessibilityLabel="Modale d'aide et d'urgence"
      closeHint="Pressez pour fermer la modale d'aide et d'urgence"
    >
      <HelpUrgencyModalContent userHasAcceptedAnalyticsPrivacy={useHasAcceptedAnalytics()} />
    </BottomSheet>
  );
};
