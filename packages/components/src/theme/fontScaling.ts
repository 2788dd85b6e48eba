import { PixelRatio, Platform, useWindowDimensions } from 'react-native';

/** Text grows with the phone's setting up to this factor: beyond it, an amount no longer fits a small screen. */
const MAXIMUM = 1.5;

let textCap: number | undefined;

/** From here on, no text grows beyond the application's maximum. */
export const setMaxFontSizeMultiplier = (): void => {
  textCap = MAXIMUM;
};

/** The cap that every text of the design system hands to the platform. */
export const getTextCap = (): number | undefined => textCap;

/** By how much the application's text is enlarged at present. */
export const getMaxFontSizeMultiplier = (): number =>
  Math.min(validScale(PixelRatio.getFontScale()), MAXIMUM);

/** The size of a tab's label, which shrinks as the other text grows, so that it keeps fitting in its tab. */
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
