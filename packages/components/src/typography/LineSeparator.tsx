/*
 * Draws an empty view that gets its look from the theme. The caller's `style` comes last, so it
 * wins.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme, type Theme } from '../theme';

export type LineSeparatorProps = {
  kind?: keyof Theme['components']['lineSeparator'];
  style?: StyleProp<ViewStyle>;
};

export const LineSeparator = ({ kind = 'light', style }: LineSeparatorProps) => (
  <View style={[useTheme().components.lineSeparator[kind], style]} />
);
