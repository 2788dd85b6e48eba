import type { TextInputProps } from 'react-native';

import { getTextCap, lightTheme, palette } from '../theme';

const { color, fontFamily } = lightTheme.components.common.paragraph.regular;

/** What the text fields with a box of their own have in common. */
export const textField = (): TextInputProps => ({
  placeholderTextColor: palette.faceMedium,
  underlineColorAndroid: 'transparent',
  maxFontSizeMultiplier: getTextCap(),
});

export const textFieldStyle = {
  color,
  fontFamily,
  fontSize: 16,
  padding: 0,
  borderWidth: 0,
  outlineStyle: 'solid',
  outlineWidth: 0,
  minWidth: 0,
  textOverflow: 'ellipsis',
} as const;
