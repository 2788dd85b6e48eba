import { useFocusEffect } from '@react-navigation/native';
import { useLatest } from '@zq/platform';
import { useCallback, useEffect } from 'react';
import { BackHandler } from 'react-native';

/**
 * Runs `onBackPress` for the phone's back key. The key only goes back as usual if `onBackPress` returns
 * false.
 */
export const useHardwareBack = (onBackPress: () => unknown): void => {
  const listen = useListener(onBackPress);
  useEffect(listen, [listen]);
};

/** Does the same as `useHardwareBack`, but only while the screen is in front. */
export const useHardwareBackInFront = (onBackPress: () => unknown): void =>
  useFocusEffect(useListener(onBackPress));

/** Returns an effect that listens to the key. Android asks the newest listener first. */
const useListener = (onBackPress: () => unknown) => {
  const latest = useLatest(onBackPress);
  return useCallback(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => latest.current() !== false);
    return () => listener.remove();
  }, [latest]);
};
