/*
 * Draws a small round light in the theme's style for `kind`, if asked inside a ring.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme, type Theme } from '../theme';

export type StatusLedProps = {
  kind?: keyof Theme['components']['statusLed'];
  /** Adds a light ring, for a coloured header. */
  withBorder?: boolean;
};

export const StatusLed = ({ kind = 'inactive', withBorder = false }: StatusLedProps) => {
  const { statusLed, statusLedBorder } = useTheme().components;
  const led = <View style={[styles.led, statusLed[kind]]} />;
  return withBorder ? <View style={[styles.ring, statusLedBorder.light]}>{led}</View> : led;
};

/**
 * Each radius is half the size: 10 / 2 = 5 for the light, and (10 + 2 * 2) / 2 = 7 for the padded
 * ring.
 */
const styles = StyleSheet.create({
  led: { width: 10, height: 10, borderRadius: 5 },
  ring: { alignSelf: 'flex-start', padding: 2, borderRadius: 7 },
});
