import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { screenReader, useLatest } from '@zq/platform';
import { useCallback, useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { tuple } from './lists';

/** Returns a ref that is true while the component is mounted, for work that may end later. */
export const useIsMountedRef = () => {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
};

/** True while the screen is in front, and always outside the screens, for example in a panel. */
export const useIsOnTop = (): boolean => {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscriptions = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, onChange),
      );
      return () => subscriptions.forEach((unsubscribe) => unsubscribe?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};

/** True while a screen reader is on. Undefined until the device has answered. */
export const useAccessibilityInfo = (): boolean | undefined => {
  const [isActive, setIsActive] = useState<boolean>();
  useEffect(() => screenReader.follow(setIsActive), []);
  return isActive;
};

/** Returns `[hasExpired, restart]`. The time runs from the last focus of the screen, or from `restart`. */
export const useFocusTimeout = (durationInMs: number) => {
  const countedFrom = useRef(Number.POSITIVE_INFINITY);
  const restart = useCallback(() => {
    countedFrom.current = Date.now();
  }, []);
  const hasExpired = useCallback(() => Date.now() - countedFrom.current >= durationInMs, [durationInMs]);
  useFocusEffect(restart);
  return tuple(hasExpired, restart);
};

/**
 * Asks a question whenever the screen comes to the front. Returns the newest answer, or `first` until there is
 * one. An answer that arrives after the customer has left the screen is ignored. Outside the screens, for
 * example in a sheet, it asks once.
 */
export const useAnswerOnFocus = <Answer>(
  ask: () => Promise<Answer>,
  first: Answer | (() => Answer),
): Answer => {
  const [answer, setAnswer] = useState(first);
  const latestAsk = useLatest(ask);
  useFocusEffect(
    useCallback(() => {
      let isWanted = true;
      latestAsk.current().then(
        (newest) => isWanted && setAnswer(() => newest),
        () => {},
      );
      return () => {
        isWanted = false;
      };
    }, [latestAsk]),
  );
  return answer;
};
