import { useLatest } from '@zq/platform';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/**
 * Runs `onBackPress` for the phone's back key. The key only goes back as usual if `onBackPress` returns
 * false.
 */
export const useHardwareBack = (onBackPress: () => unknown): void => {
  const latest = useLatest(onBackPress);

  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => latest.current() !== false);
    return () => listener.remove();
  }, [latest]);
};
