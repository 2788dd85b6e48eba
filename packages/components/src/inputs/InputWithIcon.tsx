/*
 * Draws a bordered text field with an icon button at its right end. Typed text is kept in local
 * state and also passed to the caller, whose own value takes precedence over that state. The
 * placeholder also labels the button and, unless a caller names it otherwise, the field.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps, type ViewProps } from 'react-native';
import { NamedTextInput } from '../accessibility/NamedTextInput';
import { unreachable } from '../accessibility/unreachable';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../icons';
import { palette } from '../theme';
import { textField, textFieldStyle } from './textField';

export type InputWithIconProps = Omit<TextInputProps, 'placeholder' | 'onTouchEnd'> & {
  iconSource: IconSource;
  onButtonPress?: () => void;
  placeHolder?: string;
  onTouchEnd?: ViewProps['onTouchEnd'];
  /** With "none", the field is only a picture, for a button around it that opens another screen. */
  pointerEvents?: ViewProps['pointerEvents'];
  ref?: Ref<TextInput>;
};

export const InputWithIcon = ({
  iconSource,
  onButtonPress,
  placeHolder = 'Tapez un texte ici',
  onChangeText,
  onTouchEnd,
  pointerEvents,
  style,
  ...props
}: InputWithIconProps) => {
  const [typedText, setTypedText] = useState('');
  // The caller's handler is taken out of the props and called from here, so it can't replace this
  // one. Without the state update, a field that gets no value from outside would stay empty.
  const change = (text: string) => {
    setTypedText(text);
    onChangeText?.(text);
  };

  return (
    <View
      {...(pointerEvents === 'none' && unreachable)}
      pointerEvents={pointerEvents}
      onTouchEnd={onTouchEnd}
      style={styles.row}
    >
      <View style={styles.frame}>
        <View style={styles.text}>
          <NamedTextInput
            {...textField()}
            accessibilityLabel={placeHolder}
            autoFocus={false}
            value={typedText}
            {...props}
            placeholder={placeHolder}
            onChangeText={change}
            style={[textFieldStyle, styles.field, style]}
          />
        </View>
        <View style={styles.end}>
          <Touchable accessibilityLabel={placeHolder} onPress={onButtonPress} style={styles.button}>
            <Icon
              name={iconSource}
              size={32}
              color={typeof iconSource === 'string' ? palette.faceWhite : undefined}
            />
          </Touchable>
        </View>
      </View>
    </View>
  );
};

/**
 * The button is 46 high because the frame's borders take 2 of its 48. Its part gets a fifth of the
 * width but at least 56: with 250 inside the frame, the margins leave 218, a fifth is 43.6, and
 * the minimum applies.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  frame: {
    flex: 1,
    flexDirection: 'row',
    height: 48,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: palette.blackOpaque,
    borderRadius: 4,
    overflow: 'hidden',
  },
  text: { flex: 4, marginHorizontal: 16 },
  field: { height: 48 },
  end: { flex: 1, minWidth: 56, alignItems: 'flex-end' },
  button: {
    width: 56,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.redZQPrimary,
  },
});
