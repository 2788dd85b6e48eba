import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { parseJson } from '@zq/core';
import { useCallback, useMemo } from 'react';
import type { ReviveAd } from './reviveAd';

const noTrackData = {
  codeCampagne: '',
  codeCible: '',
  variant: '',
  zone: '',
  creation: '',
  format: '',
  category: '',
};

/** Returns the data of an advert for the analytics. Missing values are empty texts. */
export const parseTrackData = (text = ''): typeof noTrackData => {
  const data = parseJson(text);
  return { ...noTrackData, ...(typeof data === 'object' && data) };
};

export const useTrackRevive = (ad?: ReviveAd | null) => {
  const { trackClick, trackScreen } = useAnalyticsContext();
  const { format, trackData } = ad ?? {};
  return useMemo(() => {
    const tell = (track: (data: object) => unknown) => () => {
      if (format) {
        track(parseTrackData(trackData));
      }
    };
    return {
      trackClickOpenAd: tell((data) => trackClick.reviveOpenAd(data)),
      trackClickHideAd: tell((data) => trackClick.reviveHideAd(data)),
      trackDisplayAd: tell((data) => trackScreen.reviveAdImpression(data)),
    };
  }, [trackClick, trackScreen, format, trackData]);
};

/**
 * Returns the same functions as `useTrackRevive`. Also reports the advert each time its screen comes to the
 * front.
 */
export const useBannerTracking = (ad: ReviveAd, shouldTrackDisplay: boolean) => {
  const tracking = useTrackRevive(ad);
  const { trackDisplayAd } = tracking;
  useFocusEffect(
    useCallback(() => {
      if (shouldTrackDisplay) {
        trackDisplayAd();
      }
    }, [shouldTrackDisplay, trackDisplayAd]),
  );
  return tracking;
};
