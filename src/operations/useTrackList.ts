import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AnalyticsService, type ScreenKey } from '@/analytics';

/** Reports a list when it comes to the front, and again when what is told of it changes. */
export const useTrackList = (screen: ScreenKey, values: Record<string, string>, isEnabled = true): void => {
  const told = JSON.stringify(values);
  useFocusEffect(
    useCallback(() => {
      if (!isEnabled) {
        return undefined;
      }
      // The operations come on screen first.
      const turn = setTimeout(() => {
        void AnalyticsService.trackScreen(screen, JSON.parse(told) as typeof values);
      });
      return () => clearTimeout(turn);
    }, [screen, told, isEnabled]),
  );
};
