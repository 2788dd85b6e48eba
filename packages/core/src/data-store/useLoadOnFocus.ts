import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { RemoteData } from '../result';
import { forgetIfHeldBack } from './RemoteField';

/**
 * Loads a store's field whenever the focused screen finds it initial: at first, after each reset, and once the customer
 * has made up for a sign-in that they had given up. A screen that only gains or loses the focus is not drawn anew for it.
 */
export const useLoadOnFocus = <A, E>(data: RemoteData<A, E>, load: () => unknown, isEnabled = true): void => {
  const latestLoad = useRef(load);
  latestLoad.current = load;
  const isWanted = isEnabled && RemoteData.isInitial(data);
  const failure = isEnabled && RemoteData.isFailure(data) ? data.error : undefined;

  useFocusEffect(
    useCallback(() => {
      if (isWanted) {
        latestLoad.current();
      }
      forgetIfHeldBack(failure);
    }, [isWanted, failure]),
  );
};
