import { useFirebaseAnalytics } from '@zq/analytics';
import { usePerfMonitoring } from '@zq/core';
import { analytics, crashlytics, sessionReplay } from '@zq/platform';
import { useEffect, useState } from 'react';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/shared/analytics';
import { remoteConfig } from '@/shared/remote-config';

/** Switches each measuring service on or off, as the customer and the bank allow it. */
export const useAnalyticsSetup = (): void => {
  const [hasConsented, setHasConsented] = useState(false);
  useEffect(() => {
    void isUserHasAcceptedAnalyticsPrivacy().then((answer) => {
      setHasConsented(answer);
      if (!answer) {
        // This screen may be gone by now, but what a customer takes back must end.
        stopFollowing();
      }
    });
  }, []);
  useFirebaseAnalytics({ collectionEnabled: hasConsented });
  usePerfMonitoring({ isActive: remoteConfig.getBoolean('perf_monitor') });
  useContentSquareAppInit(hasConsented);
};

const stopFollowing = () => {
  sessionReplay.optOut();
  void analytics.setUserId(null);
  crashlytics.setUserId('');
};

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
