import { BottomSheet, dismissSheet } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useEffect } from 'react';
import { HelpUrgencyModalContent } from './HelpUrgencyModalContent';
import { useHasAcceptedAnalytics } from './useHasAcceptedAnalytics';

/** Help over the page on which it was asked for. */
export const HelpUrgencySheet = () => {
  // A notification or the browser may lead elsewhere.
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
