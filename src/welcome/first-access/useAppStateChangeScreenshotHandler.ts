import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useStores } from '@/shared/store/access';

/** The system forgets whether screenshots are allowed: says it again each time the application comes back. */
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
