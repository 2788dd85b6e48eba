import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useStores } from '@/shared/store/access';

/** Allows or blocks screenshots again whenever the application comes back, because the system forgets it. */
export const useAppStateChangeScreenshotHandler = (): void => {
  const { screenshotStore } = useStores();
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') {
        screenshotStore.resume();
      }
    });
    return () => subscription.remove();
  }, [screenshotStore]);
};
