import { StatusBar } from 'react-native';
import { useTheme, type Theme } from '../theme';

export type SharedStatusBarProps = { kind?: keyof Theme['components']['statusBar'] };

/** The device's status bar in the colours of the screen's top. */
export const SharedStatusBar = ({ kind = 'default' }: SharedStatusBarProps) => (
  <StatusBar {...useTheme().components.statusBar[kind]} />
);
