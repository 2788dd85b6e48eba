import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Appearance, AppState, Dimensions, Platform, StatusBar } from 'react-native';

/** Keeps the status bar light over this colour while the screen is in use, whatever the system makes of it. */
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
