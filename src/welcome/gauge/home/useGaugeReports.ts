import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { crashlytics, engagement } from '@zq/platform';
import { useCallback, useEffect } from 'react';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { GaugeContentState } from '../GaugeContentState';

/** Reports the state of the gauge to the analytics, and a failure to the crash reports. */
export const useGaugeReports = (contentState: GaugeContentState): void => {
  const { remoteGaugeInfos } = useStores().gaugeStore;

  useFocusEffect(
    useCallback(() => {
      if (contentState !== GaugeContentState.LOADING) {
        void AnalyticsService.trackScreen(Screens.GaugeHomePage, {
          configurationPageJauge: String(contentState === GaugeContentState.CONFIGURED),
        });
      }
    }, [contentState]),
  );

  useEffect(() => {
    // A gauge that is loading or has failed doesn't show what the customer has chosen.
    if (contentState !== GaugeContentState.LOADING && contentState !== GaugeContentState.WITH_ERROR) {
      engagement.saveUser({ attributes: { etat_jauge: GaugeContentState[contentState] } });
    }
  }, [contentState]);

  useEffect(() => {
    if (RemoteData.isFailure(remoteGaugeInfos)) {
      crashlytics.recordError(remoteGaugeInfos.error, 'GaugeHomePage#useEffect');
    }
  }, [remoteGaugeInfos]);
};
