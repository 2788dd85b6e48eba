import { Platform, StyleSheet } from 'react-native';
import { getMaxFontSizeMultiplier } from '../theme';

/** Points that each line leaves free. They are more than all rounding errors together. */
const GAP = 0.01;

/**
 * Keeps iPhones from leaving out the last line of a text. They do so if the text is only a ten-thousandth of a
 * point too low for its lines. On iPhones with three pixels per point, React Native's rounding makes some texts
 * too low, but hardly those with a whole number of points. So each line gets a whole number, even if the
 * customer has enlarged the text, and uses a little less.
 *
 * Must run before any text is drawn. React Native 0.88 no longer needs this for text at the normal size.
 */
export const keepLastLines = (): void => {
  if (Platform.OS === 'ios') {
    StyleSheet.setStyleAttributePreprocessor('lineHeight', toWholePoints);
  }
};

const toWholePoints = (height: unknown) => {
  if (typeof height !== 'number') {
    return height;
  }
  const enlargement = getMaxFontSizeMultiplier();
  return (Math.ceil(height * enlargement - GAP) - GAP) / enlargement;
};
