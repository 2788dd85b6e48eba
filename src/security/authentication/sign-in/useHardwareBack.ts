import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** The phone's own back button does what the header's does, and nothing more. */
export const useHardwareBack = (onBackPress: () => void): void => {
  const latest = useRef(onBackPress);
  latest.current = onBackPress;

  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => listener.remove();
  }, []);
};
