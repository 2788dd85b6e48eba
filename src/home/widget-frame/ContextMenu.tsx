/*
 * Lays out a close button above whatever entries the caller passes as children.
 */
import { FlexTitle, Icon, PressableIcon, Tile, Wrapper, type IconSource } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Only the close button calls `onRequestClose` here. An entry that should close the menu has to do
 * so in its own `onPress`.
 */
type MenuProps = { onRequestClose: () => void; children: ReactNode };

/** The content of a panel that offers a few actions. */
export const ContextMenu = ({ onRequestClose, children }: MenuProps) => (
  <View style={styles.menu}>
    <Wrapper kind="regular" style={styles.close}>
      <PressableIcon icon="ico_close" accessibilityLabel="Fermer le menu" onPress={onRequestClose} />
    </Wrapper>
    {children}
  </View>
);

type ItemProps = { icon?: IconSource; label: string; onPress: () => void };

/**
 * The text is cut after one line, but the accessibility label on the tile keeps the whole `label`.
 */
export const ContextMenuItem = ({ icon, label, onPress }: ItemProps) => (
  <Wrapper kind="regular">
    <Tile onPress={onPress} accessibilityLabel={label} innerStyle={styles.item}>
      {icon && <Icon name={icon} size={24} style={styles.icon} />}
      <FlexTitle kind="semi" numberOfLines={1} accessibilityRole="text">
        {label}
      </FlexTitle>
    </Tile>
  </Wrapper>
);

const styles = StyleSheet.create({
  menu: { paddingHorizontal: 16 },
  close: { alignItems: 'flex-end' },
  item: { alignItems: 'center' },
  icon: { marginRight: 12 },
});
