import { StyleSheet, type TextInputProps, type TextStyle } from 'react-native';
import { getTextCap, lightTheme, palette } from '../theme';

const { color, fontFamily } = lightTheme.components.common.paragraph.regular;

/** Returns the props that all text fields with a box of their own share. */
export const textField = (): TextInputProps => ({
  placeholderTextColor: palette.faceMedium,
  underlineColorAndroid: 'transparent',
  // The phone would replace names that it doesn't know.
  autoCorrect: false,
  spellCheck: false,
  maxFontSizeMultiplier: getTextCap(),
});

const styles = StyleSheet.create({
  field: {
    color,
    fontFamily,
    fontSize: 16,
    padding: 0,
    borderWidth: 0,
    // Hides the browser's focus outline, because the box frames the field.
    outlineStyle: 'solid',
    outlineWidth: 0,
    // Browsers give a field the width of 20 letters. These two let it shrink and shorten a long hint with an
    // ellipsis.
    minWidth: 0,
    textOverflow: 'ellipsis',
  } as TextStyle,
});

export const textFieldStyle = styles.field;
