import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import type { ScreenshotStore } from './ScreenshotStore';

/**
 * Allows screenshots again when the customer leaves a page of the bank that has forbidden them. The page can
 * be on a screen or in a panel.
 */
export const useAllowScreenshot = (screenshotStore: ScreenshotStore): void => {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const allow = () => {
      if (!screenshotStore.isAllowed) {
        screenshotStore.setStatus({ isAllowed: true });
      }
    };
    const stopListening = navigation?.addListener('blur', allow);
    return () => {
      stopListening?.();
      allow();
    };
  }, [navigation, screenshotStore]);
};
