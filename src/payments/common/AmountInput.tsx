import { NamedTextInput, getTextCap, useTheme } from '@zq/components';
import { memo, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

type Props = Omit<TextInputProps, 'style' | 'onBlur' | 'onEndEditing'> & {
  inputContainerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  onBlur?: () => void;
  /** Receives the text when the customer leaves the field. */
  onEndEditing?: (text: string) => void;
  ref?: Ref<TextInput>;
};

/** Text field without a border, for forms that draw a box around it. */
export const AmountInput = memo(
  ({ value = '', inputContainerStyle, textInputStyle, onBlur, onEndEditing, ...props }: Props) => {
    const { titleColor, paragraph } = useTheme().components.common;
    const { fontFamily } = paragraph.regular;
    return (
      <View style={inputContainerStyle}>
        <NamedTextInput
          underlineColorAndroid="transparent"
          maxFontSizeMultiplier={getTextCap()}
          {...props}
          value={value}
          onBlur={() => {
            onEndEditing?.(value);
            onBlur?.();
          }}
          style={[styles.field, { fontFamily }, titleColor.regular, textInputStyle]}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  // The box around the field has the border and sets the width.
  field: { fontSize: 18, padding: 0, borderWidth: 0, outlineStyle: 'solid', outlineWidth: 0, minWidth: 0 },
});
