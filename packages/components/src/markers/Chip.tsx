/*
 * Draws a short text on a rounded ground, coloured by the theme entry for `kind`. The text is dark
 * on `warning` and uses the `reverse` colour otherwise.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme, type Theme } from '../theme';
import { Paragraph } from '../typography/Paragraph';

export type ChipProps = { kind: keyof Theme['components']['chip']; children: ReactNode };

export const Chip = ({ kind, children }: ChipProps) => (
  <View style={[styles.chip, useTheme().components.chip[kind]]}>
    <Paragraph kind="tinyBold" kindColor={kind === 'warning' ? 'dark' : 'reverse'}>
      {children}
    </Paragraph>
  </View>
);

/**
 * `flex-start` keeps the chip as wide as its text instead of stretching it.
 */
const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', borderRadius: 12, paddingHorizontal: 8, paddingVertical: 4 },
});
