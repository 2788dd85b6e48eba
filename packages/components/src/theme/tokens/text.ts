/*
 * Defines the typography: fonts, sizes and line heights in `paragraph` and `title`, and colours in
 * separate tables that can be laid over them. Label and bullet colours, and title and bar colours,
 * come in pairs of tables with the same keys, so one key can select both. `movingLine` places the
 * bar under a title: in `primary` it starts 30 before the end of the last line and is 60 wide, so
 * it passes that end by 30. The line heights of `paragraph`, `paragraphColor` and `title` are
 * covered by a test.
 */
import { Platform, type TextStyle } from 'react-native';
import { palette } from '../palette';
import type { Styles } from './styles';

/**
 * Font of signed amounts. It is spread into two rows of `paragraphColor`, so it has to be defined
 * before them.
 */
const amount = { fontFamily: 'Montserrat-Regular', fontSize: 14, lineHeight: 18 } as const;

/**
 * A line has to hold 0.4 + 0.712 = 1.112 times the font size in SourceSansPro and 0.251 + 0.742 =
 * 0.993 times in Montserrat, or the test fails. At size 14 that is 15.568 and 13.902, so a line of
 * 18 has room for both. Rows without a `lineHeight`, such as `alert`, aren't checked, and the
 * platform chooses their line height.
 */
export const paragraph = {
  large: { color: palette.faceDark, fontFamily: 'SourceSansPro-Bold', fontSize: 22 },
  semiLarge: { color: palette.faceDark, fontFamily: 'SourceSansPro-Bold', fontSize: 16 },
  semi: { color: palette.faceDark, fontFamily: 'SourceSansPro-SemiBold', fontSize: 16, lineHeight: 22 },
  regular: { color: palette.faceDark, fontFamily: 'SourceSansPro-Regular', fontSize: 16, lineHeight: 22 },
  regularItalic: {
    color: palette.faceDark,
    fontFamily: 'SourceSansPro-Regular',
    fontSize: 16,
    lineHeight: 22,
    fontStyle: 'italic',
  },
  regularSmallMontserrat: { fontFamily: 'Montserrat-Regular', fontSize: 14, lineHeight: 22 },
  regularSmall: {
    color: palette.grey550,
    fontFamily: 'SourceSansPro-Regular',
    fontSize: 14,
    // Browsers draw letters that are higher than their line. Phones cut them off.
    lineHeight: Platform.OS === 'web' ? 14 : 18,
  },
  regularSmallBold: {
    color: palette.faceDark,
    fontFamily: 'SourceSansPro-SemiBold',
    fontSize: 14,
    lineHeight: 18,
  },
  medium: { color: palette.grey550, fontFamily: 'SourceSansPro-Regular', fontSize: 16, lineHeight: 22 },
  mediumBold: { color: palette.faceDark, fontFamily: 'SourceSansPro-SemiBold', fontSize: 16, lineHeight: 22 },
  tiny: { color: palette.faceDark, fontFamily: 'SourceSansPro-Regular', fontSize: 12, lineHeight: 15 },
  tinyBold: { color: palette.faceDark, fontFamily: 'SourceSansPro-Bold', fontSize: 12, lineHeight: 15 },
  tinyBadge: { color: palette.faceDark, fontFamily: 'SourceSansPro-Bold', fontSize: 9, lineHeight: 12 },
  caption: { color: palette.faceMedium, fontFamily: 'SourceSansPro-Regular', fontSize: 14, lineHeight: 18 },
  regularReverse: {
    color: palette.faceWhite,
    fontFamily: 'SourceSansPro-Regular',
    fontSize: 16,
    lineHeight: 22,
    backgroundColor: palette.grayFont1,
  },
  captionMedium: {
    color: palette.grayFont1,
    fontFamily: 'SourceSansPro-Regular',
    fontSize: 14,
    lineHeight: 18,
  },
  captionDisabled: {
    color: palette.grey400,
    fontFamily: 'SourceSansPro-Regular',
    fontSize: 14,
    lineHeight: 18,
  },
  captionSmall: {
    color: palette.grayFont1,
    fontFamily: 'SourceSansPro-Regular',
    fontSize: 12,
    lineHeight: 15,
  },
  captionSmallReverse: {
    color: palette.faceStrong,
    fontFamily: 'SourceSansPro-Regular',
    fontSize: 12,
    lineHeight: 15,
    backgroundColor: palette.grayBackground400,
    paddingHorizontal: 4,
  },
  positive: { color: palette.positive, fontFamily: 'Montserrat-Regular', fontSize: 14, lineHeight: 18 },
  negative: { color: palette.negative, fontFamily: 'Montserrat-Regular', fontSize: 14, lineHeight: 18 },
  semiLink: { color: palette.faceDark, fontFamily: 'Montserrat-SemiBold', fontSize: 14, lineHeight: 18 },
  semiLinkDisabled: {
    color: palette.primaryBlack,
    fontFamily: 'Montserrat-SemiBold',
    fontSize: 14,
    lineHeight: 18,
  },
  semiTitle: { color: palette.faceDark, fontFamily: 'Montserrat-SemiBold', fontSize: 14, lineHeight: 16 },
  alert: { color: palette.error, fontFamily: 'SourceSansPro-Regular', fontSize: 12 },
  required: { color: palette.redZQPrimary, fontFamily: 'SourceSansPro-Regular', fontSize: 14 },
  tabBarLabel: { color: palette.faceDark, fontFamily: 'Montserrat-Medium', fontSize: 14, lineHeight: 18 },
  extraBoldMini: {
    color: palette.faceDark,
    fontFamily: 'Montserrat-ExtraBold',
    fontSize: 16,
    lineHeight: 32,
  },
  extraBold: { color: palette.faceDark, fontFamily: 'Montserrat-ExtraBold', fontSize: 26, lineHeight: 32 },
} as const satisfies Styles<TextStyle>;

/**
 * `positive` and `negative` bring the font, size and line height of an amount as well as a colour,
 * so laid over a paragraph they also change its letters. The empty `regular` row changes nothing
 * and leaves the paragraph its own colour.
 */
export const paragraphColor = {
  regular: {},
  positive: { color: palette.positive, ...amount },
  negative: { color: palette.negative, ...amount },
  blue: { color: palette.primaryBlack },
  blueGrey: { color: palette.blueGrey },
  greyLight: { color: palette.grayFont1 },
  reverse: { color: palette.faceWhite },
  dark: { color: palette.patrimoineDark },
  card: { color: palette.faceDark },
  error: { color: palette.error },
  alert: { color: palette.redZQPrimary },
  valid: { color: palette.statusSuccess },
  main: { color: palette.faceMain },
} as const satisfies Styles<TextStyle>;

/**
 * Shares the amount rows with `paragraphColor`, so a change there applies here too. `card` is
 * empty here, whereas in `paragraphColor` it sets a dark colour.
 */
export const paragraphReverse = {
  regular: {},
  positive: paragraphColor.positive,
  negative: paragraphColor.negative,
  blue: { color: palette.primaryBlack },
  reverse: { color: palette.faceWhite },
  card: {},
} as const satisfies Styles<TextStyle>;

/**
 * The label takes its colour as text and the bullet, in the next table, as background. A key added
 * to one table has to be added to the other to keep the two in step.
 */
export const bulletParagraphLabel = {
  valid: { color: palette.statusSuccess },
  invalid: { color: palette.statusError },
  medium: { color: palette.grey550 },
} as const satisfies Styles<TextStyle>;

export const bulletParagraphBullet = {
  valid: { backgroundColor: palette.statusSuccess },
  invalid: { backgroundColor: palette.statusError },
  medium: { backgroundColor: palette.grey550 },
} as const satisfies Styles;

/**
 * These rows set no colour, which comes from `titleColor`. `connexion` and `primary` turn the text
 * into capitals on display, so the strings themselves can stay in normal case.
 */
export const title = {
  connexion: { fontFamily: 'Montserrat-ExtraBold', fontSize: 26, lineHeight: 32, textTransform: 'uppercase' },
  primary: { fontFamily: 'Montserrat-ExtraBold', fontSize: 22, lineHeight: 30, textTransform: 'uppercase' },
  secondary: { fontFamily: 'Montserrat-Bold', fontSize: 16, lineHeight: 26 },
  tertiary: { fontFamily: 'Montserrat-Bold', fontSize: 14, lineHeight: 24 },
  semi: { fontFamily: 'Montserrat-SemiBold', fontSize: 14, lineHeight: 18 },
  section: { fontFamily: 'Montserrat-SemiBold', fontSize: 12, lineHeight: 15 },
} as const satisfies Styles<TextStyle>;

/**
 * Has the same keys as `lineColor`, so a title and its bar can be coloured by one name.
 */
export const titleColor = {
  regular: { color: palette.faceDark },
  reverse: { color: palette.faceWhite },
  positive: { color: palette.positive },
  negative: { color: palette.negative },
  blue: { color: palette.primaryBlack },
  alert: { color: palette.redZQPrimary },
} as const satisfies Styles<TextStyle>;

/**
 * Accent bar under a title. `bottom` counts from the bottom of the text, `left` from the end of its last
 * line.
 */
export const movingLine = {
  connexion: { backgroundColor: palette.redZQPrimary, bottom: -8, height: 3, left: -35, width: 60 },
  primary: { backgroundColor: palette.red500, bottom: -8, height: 3, left: -30, width: 60 },
  secondary: { backgroundColor: palette.red500, bottom: -4, height: 3, left: -30, width: 60 },
  semi: { display: 'none' },
  section: { display: 'none' },
  headerTitle: { backgroundColor: palette.faceWhite, bottom: -8, height: 3, left: -30, width: 60 },
} as const satisfies Styles;

/**
 * Sets only the background of the bar, and leaves its size and position to `movingLine`. `regular`
 * is red although the regular title is dark; the other rows use the colour of the title with the
 * same key.
 */
export const lineColor = {
  regular: { backgroundColor: palette.red500 },
  reverse: { backgroundColor: palette.faceWhite },
  positive: { backgroundColor: palette.positive },
  negative: { backgroundColor: palette.negative },
  blue: { backgroundColor: palette.primaryBlack },
  alert: { backgroundColor: palette.redZQPrimary },
} as const satisfies Styles;
