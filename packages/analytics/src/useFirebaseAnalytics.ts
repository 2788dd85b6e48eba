import { analytics, remoteConfig } from '@zq/platform';
import { useEffect } from 'react';

/** Collects screen views only if both the customer and the bank allow it. */
export const useFirebaseAnalytics = ({ collectionEnabled }: { collectionEnabled: boolean }): void => {
  const isEnabled = collectionEnabled && remoteConfig.getBoolean('firebase_analytics_collection_enabled');
  useEffect(() => {
    void analytics.setAnalyticsCollectionEnabled(isEnabled);
  }, [isEnabled]);
};
