import { useFocusEffect } from '@react-navigation/native';
import { useLatest } from '@zq/platform';
import { useCallback } from 'react';
import type { RemoteData } from '../result';
import { isMissing } from './RemoteField';

/**
 * Loads a field whenever the focused screen finds it missing (`isMissing`), for example after a reset. A screen
 * doesn't render again only because it gains or loses the focus.
 */
export const useLoadOnFocus = <A, E>(data: RemoteData<A, E>, load: () => unknown, isEnabled = true): void => {
  const latestLoad = useLatest(load);

  // Depends on the data themselves, because a field that is cleared right after its request gets new ones.
  // With a flag, the effect would not run again.
  useFocusEffect(
    useCallback(() => {
      if (isEnabled && isMissing(data)) {
        latestLoad.current();
      }
    }, [data, isEnabled, latestLoad]),
  );
};
