import { useId, useImperativeHandle, useRef, type Ref } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { NamedTextInput } from '../accessibility/NamedTextInput';
import { Icon } from '../icons';
import { textField } from '../inputs/textField';
import { useTheme, type Theme } from '../theme';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { FieldLabel } from './FieldLabel';
import { StyledErrorMessage } from './StyledErrorMessage';

export type FieldKind = keyof Theme['components']['formInput'];

export type FormInputProps = TextInputProps & {
  label?: string;
  labelKind?: ParagraphProps['kind'];
  required?: boolean;
  /** State of the field. The screen decides it, usually with `useForm`. */
  kind?: FieldKind;
  enableValidStatusIcon?: boolean;
  enableInvalidStatusIcon?: boolean;
  /** Shown only if `kind` is "invalid". */
  errorMessage?: string;
  helper?: string;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
};

export const FormInput = ({
  label,
  labelKind,
  required,
  kind,
  enableValidStatusIcon = true,
  enableInvalidStatusIcon = true,
  errorMessage,
  helper,
  containerStyle,
  accessibilityHint,
  style,
  ref,
  ...props
}: FormInputProps) => {
  const { formInput, formInputCommon, formInputPlaceholder, formInputHelperMessage } = useTheme().components;
  const isInvalid = kind === 'invalid';
  const { frame, text } = splitLook({ ...formInputCommon, ...(kind && formInput[kind]) });

  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput, []);
  const message = isInvalid && errorMessage ? errorMessage : helper;
  const messageId = useId();
  const hint = [required && 'Obligatoire', accessibilityHint ?? message].filter(Boolean).join(', ');

  return (
    <>
      <FieldLabel label={label} labelKind={labelKind} required={required} />
      {/* A press anywhere in the frame focuses the field, not only a press on its line of text. TalkBack would
          stop at the frame, too, and read the name of the field there. */}
      <Pressable
        accessible={false}
        importantForAccessibility="no"
        tabIndex={-1}
        disabled={kind === 'disabled'}
        onPress={() => field.current?.focus()}
        style={[styles.frame, (isInvalid || kind === 'valid') && styles.withIcon, frame, containerStyle]}
      >
        <NamedTextInput
          ref={field}
          {...textField()}
          autoComplete="off"
          placeholderTextColor={formInputPlaceholder.color}
          editable={kind !== 'disabled'}
          accessibilityLabel={label}
          aria-invalid={isInvalid}
          aria-required={required}
          accessibilityHint={hint || undefined}
          {...(message && { 'aria-describedby': messageId })}
          {...props}
          style={[styles.text, text, style]}
        />
        {kind === 'valid' && enableValidStatusIcon && <Icon name="input-valid" style={styles.icon} />}
        {isInvalid && enableInvalidStatusIcon && <Icon name="input-invalid" style={styles.icon} />}
      </Pressable>
      {isInvalid && errorMessage ? (
        <StyledErrorMessage id={messageId}>{errorMessage}</StyledErrorMessage>
      ) : (
        !!helper && (
          <Paragraph id={messageId} kind="caption" style={[formInputHelperMessage, styles.helper]}>
            {helper}
          </Paragraph>
        )
      )}
    </>
  );
};

/**
 * Splits the style of a kind. The text gets the colour and the font, the frame around it gets the rest. A
 * kind with `fontFamily: undefined` uses the system's font.
 */
const splitLook = (look: TextStyle) => {
  const { color, fontSize = 16, fontFamily, padding, ...box } = look;
  return {
    frame:
      padding === undefined
        ? box
        : { ...box, paddingVertical: padding, paddingLeft: padding, paddingRight: padding },
    text: { color, fontSize, fontFamily: 'fontFamily' in look ? fontFamily : 'SourceSansPro-Regular' },
  };
};

const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderStyle: 'solid',
    paddingVertical: Platform.OS === 'android' ? 8 : 12,
    paddingLeft: 12,
    paddingRight: 12,
    cursor: 'text' as 'auto',
  },
  withIcon: { paddingRight: 48 },
  // Hides the browser's own focus outline, because the frame shows the focus.
  text: {
    borderWidth: 0,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textOverflow: 'ellipsis',
  } as TextStyle,
  icon: { position: 'absolute', right: 13, top: 9 },
  helper: { fontFamily: 'SourceSansPro-Regular', fontSize: 12, paddingTop: 8 },
});
