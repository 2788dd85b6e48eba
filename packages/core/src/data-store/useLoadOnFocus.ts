import { useFocusEffect } from '@react-navigation/native';
import { useLatest } from '@zq/platform';
import { useCallback } from 'react';
import { hasSignedInSince } from '../errors';
import { RemoteData } from '../result';

/**
 * Loads a field whenever the focused screen finds it initial, which it also is after a reset. If a load
 * failed because the customer gave up a sign-in, the field loads again once they have signed in. A screen
 * doesn't render again only because it gains or loses the focus.
 */
export const useLoadOnFocus = <A, E>(data: RemoteData<A, E>, load: () => unknown, isEnabled = true): void => {
  const latestLoad = useLatest(load);
  // Keeps the object, because a field that is cleared right after its request gets a new one. With a flag, the
  // effect would not run again.
  const missing = isEnabled && RemoteData.isInitial(data) ? data : undefined;
  const failure = isEnabled && RemoteData.isFailure(data) ? data.error : undefined;

  useFocusEffect(
    useCallback(() => {
      if (missing) {
        latestLoad.current();
      }
      if (hasSignedInSince(failure)) {
        failure.clearData?.();
      }
    }, [missing, failure, latestLoad]),
  );
};
