/*
 * Draws a checkbox with an optional text beside it, the whole row being one press target. It keeps
 * no state of its own: a press calls `onPress`, and the tick changes once the parent passes
 * another `checked`. `selectKind` turns the two flags into the key under which the theme keeps the
 * colours.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LINE_SLOP, Touchable } from '../buttons/Touchable';
import { Icon } from '../icons';
import { useTheme } from '../theme';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';

export type CheckBoxProps = {
  checked?: boolean;
  disabled?: boolean;
  label?: string;
  kindLabel?: ParagraphProps['kind'];
  kindColorLabel?: ParagraphProps['kindColor'];
  /**
   * Comes last in the row's style list, so it can override the layout and even the opacity of a
   * disabled row.
   */
  innerStyle?: StyleProp<ViewStyle>;
  /** Name for screen readers, if the label stands outside the checkbox. */
  accessibilityLabel?: string;
  onPress?: () => void;
};

export const CheckBox = ({
  checked = false,
  disabled = false,
  label,
  kindLabel = 'medium',
  kindColorLabel,
  innerStyle,
  accessibilityLabel = label,
  onPress,
}: CheckBoxProps) => {
  // `tintColor` goes to the tick, and the rest of the theme entry becomes the style of the box, so
  // a key added there must be a valid view style.
  const { tintColor, ...look } = useTheme().components.checkBox[selectKind(checked, disabled)];
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      disabled={disabled}
      hitSlop={LINE_SLOP}
      onPress={onPress}
      style={[styles.row, disabled && styles.disabled, innerStyle]}
    >
      <View style={[styles.box, look]}>
        {checked && <Icon name="ico_checked" testID="checkbox-image" size={14} color={tintColor} />}
      </View>
      {!!label && (
        <Paragraph kind={kindLabel} kindColor={kindColorLabel} style={styles.label}>
          {label}
        </Paragraph>
      )}
    </Touchable>
  );
};

/**
 * Being checked still counts when disabled: (true, true) gives 'checkedDisabled'.
 */
export const selectKind = (checked: boolean, disabled: boolean) => {
  if (disabled) {
    return checked ? 'checkedDisabled' : 'uncheckedDisabled';
  }
  return checked ? 'checkedEnabled' : 'uncheckedEnabled';
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.5 },
  box: {
    width: 20,
    height: 20,
    marginRight: 8,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flexShrink: 1 },
});
