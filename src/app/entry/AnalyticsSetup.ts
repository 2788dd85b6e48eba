import { useFirebaseAnalytics } from '@zq/analytics';
import { usePerfMonitoring } from '@zq/core';
import { analytics, crashlytics, engagement, sessionReplay } from '@zq/platform';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/shared/analytics';
import { remoteConfig } from '@/shared/remote-config';

/**
 * Whether the customer accepts the analytics. Each answer is a new record, so that the remote configuration
 * is read again, too.
 */
const consent = observable.box({ isGiven: false }, { deep: false });

/**
 * Reads the customer's answer, each time that they enter. The entry screen may have closed before it is
 * known.
 */
export const readAnalyticsConsent = async (): Promise<void> => {
  const isGiven = await isUserHasAcceptedAnalyticsPrivacy();
  runInAction(() => consent.set({ isGiven }));
  engagement.saveUser({ attributes: { has_agreed_tracking: isGiven } });
  if (!isGiven) {
    stopFollowing();
  }
};

/**
 * Component without a view that switches each analytics service on or off, as the customer and the remote
 * configuration allow.
 */
export const AnalyticsSetup = observer(() => {
  useAnalyticsSetup(consent.get().isGiven);
  return null;
});

const useAnalyticsSetup = (hasConsented: boolean): void => {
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
