import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ScreenKey } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import type { WeroPerson } from './services/records';
import { personOf, wayOf } from './stepEvent';
import { sendTrackScreen } from './tracking';

/** Reports each visit of a step to analytics. With `person`, the event also says how they were found. */
export const useStepEvent = (screen: ScreenKey, person?: WeroPerson | null): void => {
  const { weroStore } = useStores();
  useFocusEffect(
    useCallback(() => {
      sendTrackScreen(screen, { ...(person !== undefined && personOf(person)), ...wayOf(weroStore) });
    }, [screen, person, weroStore]),
  );
};
