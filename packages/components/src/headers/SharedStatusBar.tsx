import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';
import { StatusBar } from 'react-native';
import { useTheme, type Theme } from '../theme';

export type SharedStatusBarProps = { kind?: keyof Theme['components']['statusBar'] };

/**
 * Status bar of the device, in colours that match the top of the screen. React Native follows the one that was
 * created last, so there is none while another screen is in front.
 */
export const SharedStatusBar = ({ kind = 'default' }: SharedStatusBarProps) => {
  const look = useTheme().components.statusBar[kind];
  return useIsInFront() && <StatusBar {...look} />;
};

/** True while the screen is in front, and always outside the screens. */
const useIsInFront = (): boolean => {
  const navigation = useContext(NavigationContext);
  const watch = useCallback(
    (onChange: () => void) => {
      const ends = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, onChange));
      return () => ends.forEach((end) => end?.());
    },
    [navigation],
  );
  return useSyncExternalStore(watch, () => navigation?.isFocused() ?? true);
};
