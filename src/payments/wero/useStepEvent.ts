import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ScreenKey } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import type { WeroPerson } from './services/records';
import { personOf, wayOf } from './stepEvent';
import { sendTrackScreen } from './tracking';

/** Tells each time that the customer comes to a step; with a person, also who it is about. */
export const useStepEvent = (screen: ScreenKey, person?: WeroPerson | null): void => {
  const { weroStore } = useStores();
  useFocusEffect(
    useCallback(() => {
      sendTrackScreen(screen, { ...(person !== undefined && personOf(person)), ...wayOf(weroStore) });
    }, [screen, person, weroStore]),
  );
};
