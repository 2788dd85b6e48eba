/*
 * Draws an amount field in a bordered row, with a label in front and a unit behind. It keeps no
 * text itself: value, change handler and ref pass with the other props to the inner field.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { NamedTextInput } from '../accessibility/NamedTextInput';
import { palette } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { FlexEndRowWrapper, RowWrapper } from '../typography/wrappers';
import { textField, textFieldStyle } from './textField';

export type AmountInputProps = Omit<TextInputProps, 'placeholder'> & {
  leftLabel?: string;
  rightLabel?: string;
  placeHolder?: string;
  ref?: Ref<TextInput>;
};

/**
 * Attributes before the spread, such as the decimal keyboard and the spoken label, are defaults
 * that a caller can replace. The placeholder comes after it, and the caller's style is last in its
 * list, so it wins over the field's own styles.
 */
export const AmountInput = ({
  leftLabel = 'Min :',
  rightLabel = ' EUR',
  placeHolder = 'ex : 300',
  style,
  ...props
}: AmountInputProps) => (
  <RowWrapper style={styles.frame}>
    <Paragraph kind="regularSmall">{leftLabel}</Paragraph>
    <FlexEndRowWrapper style={styles.amount}>
      <NamedTextInput
        {...textField()}
        keyboardType="decimal-pad"
        accessibilityLabel={leftLabel}
        {...props}
        placeholder={placeHolder}
        style={[textFieldStyle, styles.field, style]}
      />
      <Paragraph kind="regularSmall">{rightLabel}</Paragraph>
    </FlexEndRowWrapper>
  </RowWrapper>
);

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: palette.grey400,
    borderRadius: 4,
  },
  amount: { alignItems: 'center' },
  // As high as the frame, so that a press anywhere in the frame reaches the field.
  field: { flex: 1, paddingVertical: 12, marginHorizontal: 8, textAlign: 'right' },
});
