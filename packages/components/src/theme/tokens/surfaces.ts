/*
 * Holds the colours of pages, tiles, cards, separators and home widgets. Several groups repeat the
 * same values under different names, so that one surface can change without the others; a change
 * meant for all of them has to be made in each. In `widgetGradient`, a plain background repeats
 * its colour, because a gradient needs at least two stops. The platform is read once, when the
 * module loads, to choose the shadow of a tile.
 */
import { Platform } from 'react-native';
import { palette } from '../palette';
import type { Styles } from './styles';

/**
 * The keys are the names of page variants and contain hyphens, so they are read with brackets.
 * `default` has the same colour as `pageBackground`.
 */
export const page = {
  default: { backgroundColor: palette.grayBackground200 },
  'with-header-background': { backgroundColor: palette.redZQPrimary },
  'grey-header-background': { backgroundColor: palette.grayBackground400 },
  'grey-banner-background': { backgroundColor: palette.grey100 },
  'not-connected': { backgroundColor: palette.faceWhite },
} as const satisfies Styles;

export const pageBackground = { backgroundColor: palette.grayBackground200 } as const;

/**
 * A flat group and not a table of styles: `backGroundColorPrimary` and `shadowOpacity` hold
 * colours that a component has to assign to real style properties itself.
 */
export const tile = {
  backgroundColor: palette.faceWhite,
  backGroundColorPrimary: palette.red500,
  borderColor: palette.primaryBlack,
  /**
   * Colour, despite its name. Android draws a fainter shadow from the same colour, so it gets a stronger one.
   */
  shadowOpacity: Platform.OS === 'android' ? 'rgba(0, 0, 0, 0.8)' : 'rgba(0, 0, 0, 0.12)',
} as const;

/**
 * `medium` and `strong` give the same colour, so a difference between them has to come from
 * elsewhere, such as the width.
 */
export const border = {
  light: { borderColor: palette.grey400 },
  medium: { borderColor: palette.primaryBlack },
  strong: { borderColor: palette.primaryBlack },
} as const satisfies Styles;

export const modale = { backgroundColor: palette.faceWhite, tintColor: palette.primaryBlack } as const;

export const infoBox = { backgroundColor: palette.grayBackground400 } as const;

export const remoteCommonError = { backgroundColor: 'transparent' } as const;

export const categoryTile = {
  backgroundColor: palette.faceWhite,
  borderBottomColor: palette.grey400,
} as const;

export const operationTile = {
  backgroundColor: palette.faceWhite,
  borderBottomColor: palette.grey400,
} as const;

/**
 * Each row carries its own width, because a bottom border without one isn't drawn. Widths go from
 * 1 for the thin lines to 4 for `primary` and `secondary` and 8 for `reverse`, which is also
 * rounded.
 */
export const lineSeparator = {
  light: { borderBottomColor: palette.grey400, borderBottomWidth: 1 },
  medium: { borderBottomColor: palette.grayFont2, borderBottomWidth: 1 },
  regular: { borderBottomColor: palette.primaryBlack, borderBottomWidth: 1 },
  strong: { borderBottomColor: palette.primaryBlack, borderBottomWidth: 1 },
  primary: { borderBottomColor: palette.faceWhite, borderBottomWidth: 4 },
  secondary: { borderBottomColor: palette.redZQPrimary, borderBottomWidth: 4 },
  reverse: { borderBottomColor: palette.faceWhite, borderBottomWidth: 8, borderRadius: 2 },
} as const satisfies Styles;

export const verticalLine = { backgroundColor: palette.primaryBlack } as const;

/** Colour stops of a home widget's background, from top to bottom. */
export const widgetGradient = {
  default: [palette.faceWhite, palette.faceWhite],
  jovix: [palette.jovix100, palette.jovix200, palette.jovix300],
  bourse: [palette.bourse100, palette.bourse200],
  patrimoine: [palette.patrimoineDark, palette.patrimoineDark, palette.faceWhite],
  pelagio: [palette.faceWhite, palette.faceWhite],
  gestionConseil: [palette.faceWhite, palette.faceWhite],
  gestionDeleguee: [palette.faceWhite, palette.faceWhite],
} as const;

export const kwibo = {
  backgroundColor: palette.faceWhite,
  notcheColor: palette.grey500,
  patrimoineDark: palette.patrimoineDark,
  paragraphColor: palette.faceStrong,
} as const;

/**
 * Not checked against Styles, because `cardStatus` is a table inside the table and `buttonZQPay`
 * holds a colour under a name that is no style property.
 */
export const card = {
  disabledCalque: { backgroundColor: palette.whiteOpaque },
  disabledIconContainer: { backgroundColor: palette.faceWhite },
  separator: { backgroundColor: palette.grey400 },
  cardStatus: {
    active: { backgroundColor: palette.statusSuccess },
    inactive: { backgroundColor: palette.statusError },
    pending: { backgroundColor: palette.statusWarning },
  },
  messageInfo: { borderColor: palette.grey450, backgroundColor: palette.faceWhite },
  advantage: { color: palette.statusInformation },
  cardOption: { color: palette.negative },
  buttonZQPay: { titleColor: palette.patrimoineDark },
} as const;

/**
 * Repeats the first three rows of `card` with the same values.
 */
export const cardHeader = {
  disabledCalque: { backgroundColor: palette.whiteOpaque },
  disabledIconContainer: { backgroundColor: palette.faceWhite },
  separator: { backgroundColor: palette.grey400 },
} as const satisfies Styles;
