import { PixelRatio, Platform, useWindowDimensions } from 'react-native';

/**
 * Maximum by which the phone's setting enlarges text. Beyond it, an amount no longer fits on a small screen.
 */
const MAXIMUM = 1.5;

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

/** Returns the factor by which text is enlarged at present. */
export const getMaxFontSizeMultiplier = (): number =>
  Math.min(validScale(PixelRatio.getFontScale()), MAXIMUM);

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
