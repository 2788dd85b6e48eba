/*
 * Builds the table of button styles, in which a row can style the container, label and icon and
 * must say how the disabled state looks. Three helpers derive rows from a single colour, and the
 * remaining rows are written out. The exported token puts the table beside a white label and icon
 * colour.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { palette } from '../palette';
import { disabledColor } from './disabledColor';

export type ButtonStyle = {
  container?: ViewStyle;
  label?: TextStyle;
  icon?: { tintColor: string };
  disabled: ViewStyle;
};

const faded = { opacity: 0.3 };

/**
 * The disabled background is the colour at 30 % opacity: '#336699' becomes rgba(51, 102, 153,
 * 0.3). Pass six hexadecimal digits after the '#', because a name such as 'transparent' would come
 * out as black. The second colour lets a white button take a tinted background when it is
 * disabled.
 */
const filled = (color: string, disabled = color): ButtonStyle => ({
  container: { backgroundColor: color },
  disabled: { backgroundColor: disabledColor(disabled) },
});

const outlined = (color: string): ButtonStyle => ({
  container: { backgroundColor: 'transparent', borderColor: color, borderWidth: 2 },
  label: { color },
  icon: { tintColor: color },
  disabled: faded,
});

const underlined = (color: string): ButtonStyle => ({
  label: { color, textDecorationLine: 'underline', fontFamily: 'SourceSansPro-Regular' },
  icon: { tintColor: color },
  disabled: faded,
});

/**
 * `satisfies` checks each row but keeps the exact keys, from which ButtonKind is derived. A plain
 * type annotation would turn ButtonKind into any string.
 */
const buttonStyles = {
  primary: filled(palette.redZQPrimary),
  semiBold: {
    ...filled(palette.red500),
    label: { fontFamily: 'SourceSansPro-SemiBold', fontSize: 16, lineHeight: 24 },
  },
  grey: {
    label: { color: palette.primaryBlack, fontFamily: 'SourceSansPro-Regular' },
    icon: { tintColor: palette.primaryBlack },
    disabled: faded,
  },
  dark: filled(palette.faceDark),
  pelagio: filled(palette.pelagio),
  gestionConseil: { ...filled(palette.pelagio), label: { color: palette.faceWhite } },
  gestionDeleguee: {
    ...filled(palette.faceWhite, palette.pelagio),
    label: { color: palette.gestionDeleguee },
  },
  clear: { icon: { tintColor: palette.redZQPrimary }, disabled: faded },
  bourse: filled(palette.bourse),
  jovix: filled(palette.jovix),
  circle: {
    container: { backgroundColor: palette.grey400, width: 40, height: 40, borderRadius: 40 },
    icon: { tintColor: palette.faceDark },
    disabled: { backgroundColor: disabledColor(palette.bourse) },
  },
  textWithLine: underlined(palette.faceDark),
  textWithLineCritical: underlined(palette.redZQPrimary),
  textWithLineLight: underlined(palette.faceMedium),
  patrimoine: {
    container: { backgroundColor: palette.faceWhite },
    label: { color: palette.faceDark },
    disabled: faded,
  },
  'dark-outline': outlined(palette.faceDark),
  'primary-outline': outlined(palette.redZQPrimary),
} satisfies Record<string, ButtonStyle>;

export type ButtonKind = keyof typeof buttonStyles;

/**
 * The cast gives every row the same type, so that `label` or `icon` can be read for a kind that
 * doesn't define it.
 */
export const button = {
  container: {} as ViewStyle,
  label: { color: palette.faceWhite },
  icon: { tintColor: palette.faceWhite },
  buttonStyles: buttonStyles as Record<ButtonKind, ButtonStyle>,
};
