import { ContextMenu as Menu, PressableIcon, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

type Props = { onRequestClose: () => void; children: ReactNode };

/** The content of a panel that offers a few actions, with a close icon of its own. */
export const ContextMenu = ({ onRequestClose, children }: Props) => (
  <Menu>
    <Wrapper marginHorizontal>
      <Wrapper kind="regular" style={styles.close}>
        <PressableIcon icon="ico_close" accessibilityLabel="Fermer le menu" onPress={onRequestClose} />
      </Wrapper>
      {children}
    </Wrapper>
  </Menu>
);

export const ContextMenuItem = Menu.Item;

const styles = StyleSheet.create({ close: { alignItems: 'flex-end' } });
