/*
 * Draws the cross that closes a modal, at the right end of its row. What closing means is up to
 * `onPress`.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { useTheme } from '../theme';
import { Wrapper } from '../typography/Wrapper';

type Props = { onPress?: () => void; innerStyle?: StyleProp<ViewStyle> };

/**
 * The `hitSlop` adds 14 on each side of the 16 wide icon, which makes 44. `innerStyle` comes last
 * and so can override the row.
 */
export const CloseButton = ({ onPress, innerStyle }: Props) => (
  <Wrapper kind="ultra" style={[styles.row, innerStyle]}>
    <Touchable hitSlop={14} accessibilityLabel="Fermer l'infobulle" onPress={onPress}>
      <Icon name="ico_close" size={16} style={useTheme().components.modal.closeIcon} />
    </Touchable>
  </Wrapper>
);

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end' },
});
