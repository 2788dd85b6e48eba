import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Appearance, AppState, Dimensions, Platform, StatusBar } from 'react-native';

/**
 * Keeps the text of the status bar light while the screen is in front, and sets its background on Android.
 * The system can reset both, for example when the device turns.
 */
export const useStatusBarOnFocus = ({ backgroundColor }: { backgroundColor: string }): void =>
  useFocusEffect(
    useCallback(() => {
      const apply = () => {
        StatusBar.setBarStyle('light-content', false);
        if (Platform.OS === 'android') {
          StatusBar.setTranslucent(false);
          StatusBar.setBackgroundColor(backgroundColor, false);
        }
      };
      apply();
      const listeners = [
        AppState.addEventListener('change', (state) => state === 'active' && apply()),
        Dimensions.addEventListener('change', apply),
        Appearance.addChangeListener(apply),
      ];
      return () => listeners.forEach((listener) => listener.remove());
    }, [backgroundColor]),
  );
