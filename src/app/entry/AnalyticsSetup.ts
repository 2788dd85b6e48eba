import { useFirebaseAnalytics } from '@zq/analytics';
import { usePerfMonitoring } from '@zq/core';
import { analytics, crashlytics, engagement, sessionReplay } from '@zq/platform';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { isUserHasAcceptedAnalyticsPrivacy } from '@/shared/analytics';
import { remoteConfig } from '@/shared/remote-config';

/** A new record each time: what the bank allows is then read anew, too. */
const consent = observable.box({ isGiven: false }, { deep: false });

/** Each time that the customer enters. The entry screen may be gone before their answer is read. */
export const readAnalyticsConsent = async (): Promise<void> => {
  const isGiven = await isUserHasAcceptedAnalyticsPrivacy();
  runInAction(() => consent.set({ isGiven }));
  engagement.saveUser({ attributes: { has_agreed_tracking: isGiven } });
  if (!isGiven) {
    stopFollowing();
  }
};

/** Stands beside the screens, and switches each measuring service on or off, as the customer and the bank allow it. */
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
