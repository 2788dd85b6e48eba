import { AccountAmount, formatAmountWithPositiveSymbol, useColumnWidth, useFittedText } from '@zq/components';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

type Props = ComponentProps<typeof AccountAmount> & { lineHeight?: number };

/** Amount in large digits. It stays on one line, because "- 1 234,50 €" on two would read as 1. */
export const LargeAmount = ({ amount = null, lineHeight = 34, style, ...props }: Props) => {
  const line = amount === null ? '' : `${formatAmountWithPositiveSymbol(amount)} €`;
  const size = useFittedText(line, { ...LOOK, lineHeight }, useColumnWidth() - MARGINS);
  return <AccountAmount {...props} amount={amount} style={[LOOK, size, styles.centred, style]} />;
};

/** Width of both margins of a page, and of an icon on both sides. */
const MARGINS = 96;

const LOOK = { fontFamily: 'Montserrat-ExtraBold', fontSize: 26 };

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
