import { withWesternDigits } from '@zq/core';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Platform,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type TextInput,
  type TextInputProps,
} from 'react-native';
import { NamedTextInput } from '../accessibility/NamedTextInput';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../icons';
import { lightTheme, palette } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { RowWrapper } from '../typography/wrappers';
import { SearchInputIcon, type SearchInputIconProps } from './SearchInputIcon';
import { textField, textFieldStyle } from './textField';

export type SearchInputProps = Omit<TextInputProps, 'placeholder' | 'onTouchEnd'> &
  SearchInputIconProps & {
    placeHolder?: string;
    /** Icon in front of an empty field. A filled field has a button that clears it instead. */
    innerIconSource?: IconSource;
    /** Shows the clear button even if the field is empty. */
    isEraseVisible?: boolean;
    /** Runs after the button has cleared the field. */
    onClearValue?: () => void;
    /** Shows a button that looks like a field, to open the screen with the real one. */
    hasLinkRole?: boolean;
    onTouchEnd?: (event: GestureResponderEvent) => void;
    noBorder?: boolean;
    height?: number;
    ref?: Ref<TextInput>;
  };

export const SearchInput = ({
  placeHolder = 'Tapez un texte ici',
  innerIconSource,
  isEraseVisible = false,
  onChangeText,
  onClearValue,
  hasLinkRole = false,
  onTouchEnd,
  noBorder = false,
  height = 36,
  iconSource,
  iconLabel,
  kindIconLabel,
  iconPosition = 'right',
  onPressIcon,
  style,
  ref,
  ...props
}: SearchInputProps) => {
  const [typedText, setTypedText] = useState('');
  const { value = typedText } = props;
  const isErasable = isEraseVisible || value !== '';
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current as TextInput, []);

  const change = (typed: string) => {
    const text = withWesternDigits(typed);
    setTypedText(text);
    onChangeText?.(text);
  };
  const erase = () => {
    change('');
    onClearValue?.();
    // The button may have disappeared, and a customer who clears a field usually types something else.
    field.current?.focus();
  };

  const button = <SearchInputIcon {...{ iconSource, iconLabel, kindIconLabel, iconPosition, onPressIcon }} />;

  return (
    <RowWrapper style={styles.row} onTouchEnd={hasLinkRole ? undefined : onTouchEnd}>
      {iconPosition === 'left' && button}
      <View style={[styles.box, { height: height || 44 }, noBorder && styles.withoutBorder]}>
        {innerIconSource && !isErasable && <Icon name={innerIconSource} style={styles.innerIcon} />}
        {hasLinkRole ? (
          // Runs `onTouchEnd` on a press, because keyboards and screen readers don't touch.
          <Touchable
            accessibilityLabel={placeHolder}
            hitSlop={BOX_SLOP}
            onPress={onTouchEnd}
            style={styles.link}
          >
            <Paragraph kind="medium" numberOfLines={1} style={styles.linkText}>
              {placeHolder}
            </Paragraph>
          </Touchable>
        ) : (
          <NamedTextInput
            ref={field}
            {...textField()}
            accessibilityLabel={placeHolder}
            clearButtonMode="while-editing"
            {...props}
            value={value}
            placeholder={placeHolder}
            onChangeText={change}
            style={[textFieldStyle, styles.field, style]}
          />
        )}
        {/* On an iPhone, the field has a clear button of its own. */}
        {innerIconSource && isErasable && Platform.OS !== 'ios' && (
          <Touchable accessibilityLabel="Effacer" hitSlop={10} onPress={erase}>
            <Icon name="clear_button_input" />
          </Touchable>
        )}
      </View>
      {iconPosition === 'right' && button}
    </RowWrapper>
  );
};

// Extends the touch area of the link to the whole box.
const BOX_SLOP = { top: 11, bottom: 11, left: 48, right: 16 };

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: palette.grey400,
    borderRadius: 24,
  },
  withoutBorder: { borderWidth: 0 },
  innerIcon: { marginRight: 8 },
  link: { flex: 1 },
  linkText: { color: lightTheme.components.common.paragraph.caption.color },
  field: { flex: 1, height: 44 },
});
