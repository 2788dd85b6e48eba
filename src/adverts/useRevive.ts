import { useFocusEffect } from '@react-navigation/native';
import { tuple } from '@zq/core';
import { useCallback } from 'react';
import { useStores } from '@/store/access';
import type { ReviveZoneName } from './zones';

/** The advert of a zone, if it has one, and what hides it on every screen. Only an observer sees it arrive. */
export const useRevive = (zone: ReviveZoneName) => {
  const { reviveStore } = useStores();
  // A page that stays open from one customer to the next asks again when it is back in front.
  useFocusEffect(
    useCallback(() => {
      void reviveStore.fetchAds(zone);
    }, [reviveStore, zone]),
  );
  const hide = useCallback(() => reviveStore.setAdVisibility(zone, false), [reviveStore, zone]);
  return tuple(reviveStore.getAd(zone), hide);
};
