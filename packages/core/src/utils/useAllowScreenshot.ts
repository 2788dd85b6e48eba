import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import type { ScreenshotStore } from './ScreenshotStore';

/** Lifts the ban that a page of the bank set as soon as it is left, whether or not it stands on a screen. */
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
