/*
 * Lays out a row of three parts, where the two sides share the remaining width equally. The empty
 * right side balances the left one, which keeps the children centred with or without a back
 * button.
 */
import { HeaderBackButton, useFullBleed } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * `onBackPress` alone shows no button: `displayBackButton` decides that. Without a handler, the
 * button goes back in the navigation.
 */
type LightHeaderProps = { onBackPress?: () => void; displayBackButton?: boolean; children?: ReactNode };

/** Header with its children in the middle, and if wanted a back button on the left. */
export const LightHeader = ({
  onBackPress = ReactNavigationHelper.back,
  displayBackButton = false,
  children,
}: LightHeaderProps) => (
  <View style={[styles.row, useFullBleed()]}>
    <View style={styles.side}>
      {displayBackButton && <HeaderBackButton kind="dark" style={styles.back} onPress={onBackPress} />}
    </View>
    {children}
    <View style={styles.side} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
  side: { flex: 1, alignItems: 'flex-start' },
  back: { padding: 16 },
});
