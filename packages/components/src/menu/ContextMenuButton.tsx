/*
 * Draws the icon button for a context menu, in the `light` kind by default.
 */
import { StyleSheet } from 'react-native';
import { PressableIcon, type PressableIconProps } from '../buttons/PressableIcon';

export type ContextMenuButtonProps = Pick<PressableIconProps, 'kind' | 'accessibilityLabel' | 'onPress'>;

/**
 * The label falls back with `||`, not with a default value, because an empty string must also give
 * way to the French name.
 */
export const ContextMenuButton = ({
  accessibilityLabel,
  kind = 'light',
  onPress,
}: ContextMenuButtonProps) => (
  <PressableIcon
    icon="ico_context_menu"
    kind={kind}
    accessibilityLabel={accessibilityLabel || 'ouvrir le menu contextuel'}
    innerStyle={styles.touchArea}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ touchArea: { padding: 16 } });
