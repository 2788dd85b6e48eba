import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { crashlytics, engagement } from '@zq/platform';
import { useCallback, useEffect } from 'react';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { GaugeContentState } from '../GaugeContentState';

/** Tells what the gauge shows. */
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
    // A gauge that is loading or has failed says nothing about what its customer chose.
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
