import { useFocusEffect } from '@react-navigation/native';
import { tuple } from '@zq/core';
import { useCallback } from 'react';
import { useStores } from '@/shared/store/access';
import type { ReviveZoneName } from './zones';

/**
 * Returns `[advert, hide]` for a zone. `hide` removes the advert from all screens. Nothing is loaded or shown
 * while `isDue` is false. Call this hook from an observer.
 */
export const useRevive = (zone: ReviveZoneName, isDue = true) => {
  const { reviveStore } = useStores();
  // Runs each time the page comes to the front, because it can stay open while the customer changes.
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
