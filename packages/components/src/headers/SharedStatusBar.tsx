import { useIsOnTop } from '@zq/core';
import { StatusBar } from 'react-native';
import { useTheme, type Theme } from '../theme';

export type SharedStatusBarProps = { kind?: keyof Theme['components']['statusBar'] };

/**
 * Status bar of the device, in colours that match the top of the screen. React Native follows the one that was
 * created last, so there is none while another screen is in front.
 */
export const SharedStatusBar = ({ kind = 'default' }: SharedStatusBarProps) => {
  const look = useTheme().components.statusBar[kind];
  return useIsOnTop() && <StatusBar {...look} />;
};
