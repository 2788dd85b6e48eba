/*
 * Draws a menu icon that can be pressed, at the right edge of a parent that stacks its children in
 * a column. An empty `accessibilityLabel` counts as missing and gets the French default.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { useTheme } from '../theme';

export type HeaderContextMenuProps = { onPress?: () => void; accessibilityLabel?: string };

export const HeaderContextMenu = memo(({ onPress, accessibilityLabel }: HeaderContextMenuProps) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={accessibilityLabel || 'ouvrir le menu contextuel'}
    style={styles.button}
  >
    <Icon name="ico_context_menu" style={useTheme().components.headerContextMenu} />
  </Touchable>
));

const styles = StyleSheet.create({ button: { padding: 16, alignSelf: 'flex-end' } });
