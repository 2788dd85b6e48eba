import { useTheme } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Box around the name or the amount that belongs to a QR code. */
export const BorderedBox = ({ children }: { children: ReactNode }) => (
  <View style={[styles.box, useTheme().components.common.border.medium]}>{children}</View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, padding: 16, borderWidth: 1, borderRadius: 4 },
});
