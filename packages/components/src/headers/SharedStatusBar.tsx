import { StatusBar } from 'react-native';
import { useTheme, type Theme } from '../theme';

export type SharedStatusBarProps = { kind?: keyof Theme['components']['statusBar'] };

/** Status bar of the device, in colours that match the top of the screen. */
export const SharedStatusBar = ({ kind = 'default' }: SharedStatusBarProps) => (
  <StatusBar {...useTheme().components.statusBar[kind]} />
);
