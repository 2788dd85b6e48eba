import { useFocusEffect } from '@react-navigation/native';
import { screenReader } from '@zq/platform';
import { useCallback, useEffect, useRef, useState } from 'react';
import { tuple } from './lists';

/** True in `current` while the component is shown, for work that may end after it has gone. */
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

/** True while a screen reader speaks; nothing until the device has told. */
export const useAccessibilityInfo = (): boolean | undefined => {
  const [isActive, setIsActive] = useState<boolean>();
  useEffect(() => screenReader.follow(setIsActive), []);
  return isActive;
};

/** [whether the time has passed since the screen was last focused, start counting again] */
export const useFocusTimeout = (durationInMs: number) => {
  const countedFrom = useRef(Number.POSITIVE_INFINITY);
  const restart = useCallback(() => {
    countedFrom.current = Date.now();
  }, []);
  const hasExpired = useCallback(() => Date.now() - countedFrom.current >= durationInMs, [durationInMs]);
  useFocusEffect(restart);
  return tuple(hasExpired, restart);
};
