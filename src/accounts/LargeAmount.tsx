import {
  AccountAmount,
  fitLine,
  formatAmountWithPositiveSymbol,
  formatAmountWithoutPositiveSymbol,
  getCurrencySymbol,
  useColumnWidth,
  useEnlargement,
} from '@zq/components';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

type Props = ComponentProps<typeof AccountAmount> & {
  fontSize?: number;
  lineHeight?: number;
  /** Width for the amount. By default, the page has an icon on both sides of it. */
  room?: number;
};

/**
 * Amount in large digits. It shrinks until it fits on one line, because "- 1 234,50 €" on two would read as 1.
 */
export const LargeAmount = ({
  amount = null,
  fontSize = 26,
  lineHeight = 34,
  room,
  style,
  ...props
}: Props) => {
  const format = props.hasPositiveSymbol ? formatAmountWithPositiveSymbol : formatAmountWithoutPositiveSymbol;
  const line = amount === null ? '' : `${format(amount)} ${getCurrencySymbol(props.currency)}`;
  const column = useColumnWidth();
  const size = fitLine(useEnlargement(), line, { fontSize, lineHeight }, room ?? column - MARGINS);
  return <AccountAmount {...props} amount={amount} style={[styles.amount, size, style]} />;
};

/** Width of both margins of a page, and of an icon on both sides. */
const MARGINS = 96;

const styles = StyleSheet.create({ amount: { fontFamily: 'Montserrat-ExtraBold', textAlign: 'center' } });
