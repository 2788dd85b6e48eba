/*
 * Paints a band in the theme's regular header colour around its children. It grows to fill its
 * parent unless `noFlex` is set, and the caller's `style` comes last, so it overrides the other
 * styles.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '../theme';

export type HeaderBackgroundProps = {
  size?: number;
  noFlex?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The red band behind a header. */
export const HeaderBackground = ({ size, noFlex = false, children, style }: HeaderBackgroundProps) => (
  <View
    style={[useTheme().components.headerCommon.regular, { height: size }, !noFlex && styles.filling, style]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ filling: { flex: 1 } });
