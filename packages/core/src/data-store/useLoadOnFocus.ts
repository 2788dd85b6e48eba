import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { RemoteData } from '../result';

/** Loads a store's field whenever the focused screen finds it initial: at first, and after each reset. */
export const useLoadOnFocus = <A, E>(data: RemoteData<A, E>, load: () => unknown, isEnabled = true): void => {
  const isFocused = useIsFocused();
  const latestLoad = useRef(load);
  latestLoad.current = load;
  const isWanted = isEnabled && isFocused && RemoteData.isInitial(data);

  useEffect(() => {
    if (isWanted) {
      latestLoad.current();
    }
  }, [isWanted]);
};
