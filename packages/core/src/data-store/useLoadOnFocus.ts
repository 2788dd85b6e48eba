import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { RemoteData } from '../result';

/**
 * Loads a store's field whenever the focused screen finds it initial: at first, and after each reset. A screen that
 * only gains or loses the focus is not drawn anew for it.
 */
export const useLoadOnFocus = <A, E>(data: RemoteData<A, E>, load: () => unknown, isEnabled = true): void => {
  const latestLoad = useRef(load);
  latestLoad.current = load;
  const isWanted = isEnabled && RemoteData.isInitial(data);

  useFocusEffect(
    useCallback(() => {
      if (isWanted) {
        latestLoad.current();
      }
    }, [isWanted]),
  );
};
