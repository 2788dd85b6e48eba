/*
 * Fills the available space with the page background of the current theme and centres its children
 * in both directions.
 */
import { useComponentsTheme } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const CenteredContainer = ({ children }: { children?: ReactNode }) => (
  <View style={[styles.container, useComponentsTheme().components.common.pageBackground]}>{children}</View>
);

const styles = StyleSheet.create({ container: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
