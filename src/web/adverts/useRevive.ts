import { useFocusEffect } from '@react-navigation/native';
import { tuple } from '@zq/core';
import { useCallback } from 'react';
import { useStores } from '@/shared/store/access';
import type { ReviveZoneName } from './zones';

/**
 * The advert of a zone, if it has one, and what hides it on every screen. Only an observer sees it arrive. A zone that
 * is not due yet has none.
 */
export const useRevive = (zone: ReviveZoneName, isDue = true) => {
  const { reviveStore } = useStores();
  // A page that stays open from one customer to the next asks again when it is back in front.
  useFocusEffect(
    useCallback(() => {
      if (isDue) {
        void reviveStore.fetchAds(zone);
      }
    }, [reviveStore, zone, isDue]),
  );
  const hide = useCallback(() => reviveStore.setAdVisibility(zone, false), [reviveStore, zone]);
  return tuple(isDue ? reviveStore.getAd(zone) : null, hide);
};
