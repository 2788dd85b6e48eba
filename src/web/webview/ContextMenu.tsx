import { ContextMenu as Menu, PressableIcon, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { onRequestClose: () => void; children: ReactNode };

/** The content of a panel that offers a few actions, with a close icon of its own. */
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

/** How the modal host shows such a menu. */
export const contextMenuPanel = {
  modalKind: 'panel',
  modalProps: { isVisible: true },
  contentProps: {
    isCloseIconHidden: true,
    innerStyle: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
  },
} as const;

export const ContextMenuItem = Menu.Item;

const styles = StyleSheet.create({ close: { alignItems: 'flex-end', paddingTop: 16, paddingBottom: 12 } });
