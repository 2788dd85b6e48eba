import {
  AccountAmount,
  formatAmountWithoutPositiveSymbol,
  getMaxFontSizeMultiplier,
  useColumnWidth,
  useTheme,
} from '@zq/components';
import { StyleSheet } from 'react-native';

export const HugeAccountAmount = (props: { amount: number; currency: string }) => {
  const { titleColor } = useTheme().components.common;
  const fontSize = useFittingSize(formatAmountWithoutPositiveSymbol(props.amount));
  return <AccountAmount {...props} style={[titleColor.regular, styles.amount, { fontSize }]} />;
};

const LARGEST = 36;
/** Width of a digit, relative to the font size. */
const DIGIT_WIDTH = 0.58;

/** Returns the font size at which an amount fits on one line. On two lines, "1 234,50 €" would read as 1. */
const useFittingSize = (amount: string): number => {
  const room = useColumnWidth() - 100;
  const length = amount.length + ' €'.length;
  return Math.min(LARGEST, room / (length * DIGIT_WIDTH * getMaxFontSizeMultiplier()));
};

const styles = StyleSheet.create({
  amount: { fontFamily: 'Montserrat-ExtraBold', lineHeight: 42, textAlign: 'center' },
});
