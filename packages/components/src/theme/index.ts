export { css } from './css';
export {
  fitLine,
  fitText,
  getMaxFontSizeMultiplier,
  getTextCap,
  setMaxFontSizeMultiplier,
  useScaledFontSize,
  type Look,
} from './fontScaling';
export { lightTheme, type Theme } from './lightTheme';
export { palette, type PaletteColor } from './palette';
export { styledComponentFactory } from './styledComponentFactory';
export { ThemeProvider, useComponentsTheme, useTheme, withTheme } from './ThemeProvider';
export { themeWrapper } from './themeWrapper';
export { useDimensions } from './useDimensions';
