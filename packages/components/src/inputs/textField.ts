import { StyleSheet, type TextInputProps, type TextStyle } from 'react-native';
import { getTextCap, lightTheme, palette } from '../theme';

const { color, fontFamily } = lightTheme.components.common.paragraph.regular;

/** What the text fields with a box of their own have in common. */
export const textField = (): TextInputProps => ({
  placeholderTextColor: palette.faceMedium,
  underlineColorAndroid: 'transparent',
  maxFontSizeMultiplier: getTextCap(),
});

const styles = StyleSheet.create({
  field: {
    color,
    fontFamily,
    fontSize: 16,
    padding: 0,
    borderWidth: 0,
    // The box around the field is its frame.
    outlineStyle: 'solid',
    outlineWidth: 0,
    // A browser's field otherwise claims the width of twenty letters, and cuts a long hint within one.
    minWidth: 0,
    textOverflow: 'ellipsis',
  } as TextStyle,
});

export const textFieldStyle = styles.field;
