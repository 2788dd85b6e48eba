import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ScreenshotStore } from './ScreenshotStore';

/** Lifts the ban that a page of the bank set as soon as its screen is left. */
export const useAllowScreenshot = (screenshotStore: ScreenshotStore): void => {
  useFocusEffect(
    useCallback(
      () => () => {
        if (!screenshotStore.isAllowed) {
          screenshotStore.setStatus({ isAllowed: true });
        }
      },
      [screenshotStore],
    ),
  );
};
