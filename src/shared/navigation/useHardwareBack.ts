import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** The phone's own back key does this and nothing more, unless this tells false: then it goes back as usual. */
export const useHardwareBack = (onBackPress: () => unknown): void => {
  const latest = useRef(onBackPress);
  latest.current = onBackPress;

  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => latest.current() !== false);
    return () => listener.remove();
  }, []);
};
