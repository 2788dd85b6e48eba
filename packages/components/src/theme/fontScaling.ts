import { PixelRatio, Platform, useWindowDimensions } from 'react-native';

/**
 * Maximum by which the phone's setting enlarges text. Beyond it, an amount no longer fits on a small screen.
 */
const MAXIMUM = 2;

let textCap: number | undefined;

/** From now on, no text is enlarged beyond the application's maximum. */
export const setMaxFontSizeMultiplier = (): void => {
  textCap = MAXIMUM;
};

/**
 * Returns the maximum that every text passes to the platform. Undefined until `setMaxFontSizeMultiplier` has
 * run.
 */
export const getTextCap = (): number | undefined => textCap;

/** Returns the factor by which text is enlarged at present. It is below 1 if customers want smaller text. */
export const getMaxFontSizeMultiplier = (): number =>
  Math.min(validScale(PixelRatio.getFontScale()), MAXIMUM);

export type Look = { fontFamily: string; fontSize: number; lineHeight: number };

/**
 * Returns the largest size at which a text fits into this number of lines, but never less than at the phone's
 * normal text size. Nothing is measured, so the text doesn't move after it was drawn. The bank can leave out
 * any text, and a missing one always fits.
 */
export const fitText = (
  enlargement: number,
  text: string | null | undefined,
  { fontFamily, fontSize, lineHeight }: Look,
  room: number,
  lines = 1,
): Omit<Look, 'fontFamily'> => {
  if (enlargement === 1) {
    return { fontSize, lineHeight };
  }
  const written = text ?? '';
  const longestWord = Math.max(...written.split(/[ \n]/).map(widthOf));
  // A word that doesn't fit moves to the next line and leaves a gap, which can be as wide as the longest word.
  const width = longestWord + (widthOf(written) - longestWord) / lines;
  const fitting = room / (width * fontSize * (fontFamily.startsWith('SourceSans') ? 0.8 : 1));
  const share = Math.max(1, Math.min(enlargement, fitting)) / enlargement;
  return { fontSize: fontSize * share, lineHeight: lineHeight * share };
};

/**
 * Returns the size at which a text fits on one line, even if that is less than at the phone's normal text size.
 */
export const fitLine = (
  enlargement: number,
  text: string,
  { fontSize, lineHeight }: Omit<Look, 'fontFamily'>,
  room: number,
): Omit<Look, 'fontFamily'> => {
  const share = Math.min(1, room / (widthOf(text) * fontSize * enlargement));
  return { fontSize: fontSize * share, lineHeight: lineHeight * share };
};

/** Returns the width of a text in Montserrat's bold letters, relative to the font size. It is rounded up. */
const widthOf = (text: string): number => {
  let width = 0;
  for (const letter of text) {
    width += widths.get(letter) ?? findWidth(letter);
  }
  return width;
};

/** Widths of the letters that were looked up so far. Lists measure many titles. */
const widths = new Map<string, number>();

const findWidth = (letter: string): number => {
  const width = WIDTHS.find(([letters]) => letters.test(letter))?.[1] ?? 0.69;
  widths.set(letter, width);
  return width;
};

const WIDTHS = [
  [/[\s.,:;!'’|ijlI]/, 0.34],
  [/[frt1*()°-]/, 0.45],
  [/[mwMW]/, 1.08],
  [/[A-ZÀ-Þ€]/, 0.78],
] as const;

/**
 * Returns the font size for the label of a tab. It shrinks while other text grows, so that the label still
 * fits.
 */
export const useScaledFontSize = (): number => scaledFontSize(useWindowDimensions().fontScale, Platform.OS);

const IOS_SIZES = [
  { below: 1.5, size: 13 },
  { below: 2, size: 12 },
  { below: 2.6, size: 10 },
  { below: 2.9, size: 8 },
  { below: 3.2, size: 7 },
];

export const scaledFontSize = (fontScale: number | undefined, platform: typeof Platform.OS): number => {
  const scale = validScale(fontScale);
  if (platform === 'ios') {
    return IOS_SIZES.find(({ below }) => scale < below)?.size ?? 6;
  }
  return platform === 'android' && scale >= 1.5 ? 12 : 14;
};

const validScale = (scale: number | undefined): number =>
  scale !== undefined && Number.isFinite(scale) && scale > 0 ? scale : 1;
