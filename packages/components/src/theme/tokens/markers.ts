/*
 * Colours the small marks that show a state or a category, such as badges, tags, chips, dots and
 * status lights. Rows are styles where the mark is a coloured box, and plain colour strings in
 * `notification` and `iconColor`.
 */
import type { TextStyle } from 'react-native';
import { palette } from '../palette';
import type { Styles } from './styles';

export const badge = {
  primary: { backgroundColor: palette.redZQPrimary, color: palette.faceWhite },
  regular: { backgroundColor: palette.grey550, color: palette.faceWhite },
  dark: { backgroundColor: palette.primaryBlack, color: palette.faceWhite },
} as const satisfies Styles<TextStyle>;

export const notification = {
  iconDarkColor: palette.grey500,
  iconLigthColor: palette.faceWhite,
} as const;

/**
 * Plain strings, so a component can use them for any property. The secondary badge of AccountIcon
 * takes `light` as its background.
 */
export const iconColor = {
  light: palette.faceWhite,
  medium: palette.grayFont1,
  regular: palette.grey550,
  dark: palette.primaryBlack,
  valid: palette.statusSuccess,
  invalid: palette.statusError,
} as const;

export const pressableIcon = {
  light: { tintColor: palette.faceWhite },
  dark: { tintColor: palette.primaryBlack },
} as const;

/**
 * `regular` is a filled box whose border doesn't show, and `outline` sets only the border colour,
 * so what lies behind shows through.
 */
export const tag = {
  regular: { backgroundColor: palette.primaryBlack, borderColor: 'transparent' },
  outline: { borderColor: palette.primaryBlack },
} as const satisfies Styles;

export const chip = {
  warning: { backgroundColor: palette.statusWarning },
  inactive: { backgroundColor: palette.grayFont1 },
} as const satisfies Styles;

export const dot = {
  enabled: { backgroundColor: palette.grayFont1 },
  disabled: { backgroundColor: palette.grey400 },
} as const satisfies Styles;

export const spinner = {
  primary: { color: palette.redZQPrimary },
  secondary: { color: palette.faceWhite },
} as const;

/**
 * Grey means inactive here, and the error colour is kept for `blocked`.
 */
export const statusLed = {
  inProgress: { backgroundColor: palette.statusWarning },
  active: { backgroundColor: palette.statusSuccess },
  inactive: { backgroundColor: palette.grey400 },
  blocked: { backgroundColor: palette.statusError },
} as const satisfies Styles;

export const statusLedBorder = {
  light: { backgroundColor: palette.faceWhite },
} as const satisfies Styles;
