/*
 * Provides the parts of a menu of actions: the button that asks for it, the content with its own
 * close icon, and the function that puts this content in a panel. The caller connects them, and
 * passes in the function that closes the panel.
 */
import { ContextMenu as Menu, PressableIcon, Wrapper } from '@zq/components';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openPanel } from '@/shared/presence/openPanel';

type Props = { onRequestClose: () => void; children: ReactNode };

/** Content of a panel with a few actions and a close icon. */
export const ContextMenu = ({ onRequestClose, children }: Props) => (
  <Menu>
    <Wrapper marginHorizontal>
      <View style={styles.close}>
        <PressableIcon icon="ico_close" accessibilityLabel="Fermer le menu" onPress={onRequestClose} />
      </View>
      {children}
    </Wrapper>
  </Menu>
);

export const ContextMenuButton = ({ onPress }: { onPress: () => void }) => (
  <PressableIcon
    icon="ico_context_menu"
    kind="light"
    hitSlop={16}
    accessibilityLabel="Plus d'actions possibles"
    onPress={onPress}
  />
);

/**
 * The panel's own close icon is hidden because `ContextMenu` draws one. Its padding is removed
 * because the `Wrapper` in the menu already sets the side margins.
 */
export const openContextMenu = (uniqueID: string, menu: ReactElement) =>
  openPanel({
    uniqueID,
    contentProps: {
      isCloseIconHidden: true,
      innerStyle: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
    },
    modalChildren: menu,
  });

export const ContextMenuItem = Menu.Item;

const styles = StyleSheet.create({ close: { alignItems: 'flex-end', paddingTop: 16, paddingBottom: 12 } });
