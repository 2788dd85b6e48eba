/*
 * Sets up the measuring services from two sources: the customer's consent and the remote
 * configuration. Consent is read once after mounting and counts as refused until the answer
 * arrives.
 */
import { useFirebaseAnalytics } from '@zq/analytics';
import { usePerfMonitoring } from '@zq/core';
import { sessionReplay } from '@zq/platform';
import { useEffect, useState } from 'react';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/analytics';
import { remoteConfig } from '@/remote-config';

/** Switches each measuring service on or off, as the customer and the bank allow it. */
export const useAnalyticsSetup = (): void => {
  const [hasConsented, setHasConsented] = useState(false);
  useEffect(() => {
    void isUserHasAcceptedAnalyticsPrivacy().then(setHasConsented);
  }, []);
  useFirebaseAnalytics({ collectionEnabled: hasConsented });
  usePerfMonitoring({ isActive: remoteConfig.getBoolean('perf_monitor') });
  useContentSquareAppInit(hasConsented);
};

/**
 * The remote flag wins: when it is off, tracking stops whatever the consent. When it is on, opting
 * in waits for consent, and without it neither branch runs.
 */
const useContentSquareAppInit = (hasConsented: boolean): void => {
  const isEnabled = remoteConfig.getBoolean('contentSquare_enabled');
  useEffect(() => {
    if (!isEnabled) {
      sessionReplay.stopTracking();
      sessionReplay.optOut();
    } else if (hasConsented) {
      sessionReplay.optIn();
    }
  }, [isEnabled, hasConsented]);
};
