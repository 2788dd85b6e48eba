/*
 * Shows an amount of money, with one text to see and another to hear. `writeAmount` makes both
 * with the formatter it is given, and the component puts them in a `Paragraph` whose kind depends
 * on the sign of the amount.
 */
import { memo } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Paragraph } from '../typography/Paragraph';
import type { AmountFormatter } from './amounts';
import { getAccessibleCurrencyLabel, getCurrencySymbol } from './currencies';

export type GenericAmountProps = {
  /** Null while the bank is still processing it. */
  amount: number | null;
  currency: string;
  formatAmount: AmountFormatter;
  style?: StyleProp<TextStyle>;
  isBold?: boolean;
};

/**
 * `memo` only helps if `style` and `formatAmount` keep their identity between renders.
 */
export const GenericAmount = memo(
  ({ amount, currency, formatAmount, style, isBold = false }: GenericAmountProps) => {
    const { text, accessibilityLabel } = writeAmount(amount, currency, formatAmount);
    return (
      <Paragraph
        kind={(amount ?? 0) >= 0 ? 'positive' : 'negative'}
        style={isBold ? [style, styles.bold] : style}
        accessibilityLabel={accessibilityLabel}
      >
        {text}
      </Paragraph>
    );
  },
);

/** Returns the text to show and the text for screen readers. The commas make a screen reader pause. */
export const writeAmount = (amount: number | null, currency: string, formatAmount: AmountFormatter) => {
  const written = amount === null ? '' : formatAmount(amount);
  // The formatters return an empty text for NaN, which is then shown like null. Zero is written
  // "0,00" and isn't caught here.
  if (amount === null || !written) {
    return {
      text: `En cours de traitement ${getCurrencySymbol(currency)}`,
      accessibilityLabel: ',Montant en cours de traitement,',
    };
  }
  // Read from the text and not from the amount, so that -0.001, written "0,00", isn't announced as
  // "moins".
  const minus = written.startsWith('-') ? 'moins' : '';
  return {
    text: `${written} ${getCurrencySymbol(currency)}`,
    accessibilityLabel: `,Montant : ${minus} ${written} ${getAccessibleCurrencyLabel(currency)},`,
  };
};

const styles = StyleSheet.create({ bold: { fontFamily: 'Montserrat-SemiBold' } });
