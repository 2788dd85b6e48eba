/*
 * Builds the panel of a context menu from entries that the caller passes as children. The entries
 * are laid out by `ContextMenuTile`; this code adds the ground, the scrolling and the gaps.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme';
import { Wrapper } from '../typography/Wrapper';
import { ContextMenuTile, type ContextMenuTileProps } from './ContextMenuTile';

/** Content of a panel with a few actions. It scrolls, because large texts can be higher than the screen. */
const Menu = ({ children }: { children?: ReactNode }) => {
  const { backgroundColor } = useTheme().components.modal.container;
  // The inset keeps the last entry clear of the system's bar: an inset of 34 gives a padding of
  // 42.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.menu, { backgroundColor, paddingBottom: bottom + 8 }]}>
      <ScrollView bounces={false}>{children}</ScrollView>
    </View>
  );
};

const MenuItem = (props: ContextMenuTileProps) => (
  <Wrapper kind="regular">
    <ContextMenuTile {...props} />
  </Wrapper>
);

/**
 * Attaches the entry to the menu, so callers write `ContextMenu.Item` with one import.
 */
export const ContextMenu = Object.assign(Menu, { Item: MenuItem });

const styles = StyleSheet.create({
  menu: { flexShrink: 1, width: '100%', borderTopLeftRadius: 8, borderTopRightRadius: 8 },
});
