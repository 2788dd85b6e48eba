/*
 * Gives the colours of form controls, with one row or field for each state a control can be in.
 * Tables whose rows are all styles are checked against Styles, which rejects a misspelt style
 * property. The others hold bare colours or nested groups, so they are only frozen with `as
 * const`.
 */
import type { TextStyle } from 'react-native';
import { palette } from '../palette';
import type { Styles } from './styles';

/**
 * Each row is a whole state, not a change to another one. The text stays black except in `invalid`
 * and `authentication`, so the border is what tells `empty`, `filled` and `focused` apart.
 */
export const formInput = {
  empty: { color: palette.primaryBlack, borderColor: palette.grey400 },
  filled: { color: palette.primaryBlack, borderColor: palette.primaryBlack },
  focused: { color: palette.primaryBlack, borderColor: palette.grayFont1 },
  valid: { color: palette.primaryBlack, borderColor: palette.primaryBlack },
  invalid: { color: palette.error, borderColor: palette.error },
  disabled: {
    color: palette.primaryBlack,
    borderColor: palette.primaryBlack,
    backgroundColor: palette.grayBackground400,
  },
  // No font family, because the customer number appears in the platform's own font.
  authentication: {
    padding: 0,
    borderWidth: 0,
    color: palette.faceMain,
    fontSize: 18,
    fontFamily: undefined,
  },
} as const satisfies Styles<TextStyle>;

export const formInputPlaceholder = { color: palette.grayFont1 } as const;

export const formInputCommon = { backgroundColor: palette.faceWhite } as const;

export const formInputHelperMessage = { color: palette.grey550 } as const;

export const formInputErrorMessage = { color: palette.error } as const;

/**
 * Two conditions, checked and enabled, give four rows. In `uncheckedEnabled` the tint equals the
 * background, so a tinted mark can't be seen on it.
 */
export const checkBox = {
  uncheckedEnabled: {
    backgroundColor: palette.faceWhite,
    borderColor: palette.grayFont1,
    tintColor: palette.faceWhite,
  },
  checkedEnabled: {
    backgroundColor: palette.statusSuccess,
    borderColor: palette.statusSuccess,
    tintColor: palette.faceWhite,
  },
  uncheckedDisabled: {
    backgroundColor: palette.grey400,
    borderColor: palette.grayFont1,
    tintColor: palette.faceWhite,
  },
  checkedDisabled: {
    backgroundColor: palette.grey400,
    borderColor: palette.grayFont1,
    tintColor: palette.primaryBlack,
  },
} as const;

export const radioButton = {
  borderColor: palette.primaryBlack,
  backgroundColor: palette.faceWhite,
  selectedColor: palette.statusSuccess,
} as const;

export const reasonButton = {
  focused: { backgroundColor: palette.primaryBlack },
  normal: { backgroundColor: palette.grayBackground400 },
} as const satisfies Styles;

/**
 * The first two fields are the track colours for the two values of the switch, and not styles.
 */
export const commonSwitch = {
  falseColor: palette.grey400,
  trueColor: palette.statusSuccess,
  thumbColor: palette.faceWhite,
} as const;

/**
 * `iconContainer` holds its own `disabled` entry: the icon fades, while the field keeps its text
 * colour and changes its background, with the same values as formInput.disabled.
 */
export const pickerSelect = {
  input: { borderColor: palette.faceMedium, color: palette.primaryBlack },
  iconContainer: { tintColor: palette.primaryBlack, disabled: { opacity: 0.3 } },
  disabled: {
    color: palette.primaryBlack,
    borderColor: palette.primaryBlack,
    backgroundColor: palette.grayBackground400,
  },
} as const;
