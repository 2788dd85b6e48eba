import { AccountAmount } from '@zq/components';
import { StyleSheet } from 'react-native';

type Props = { amount: number | null; currency: string };

/** Amount of an operation, in large digits above its details. */
export const AmountPanel = ({ amount, currency }: Props) => (
  <AccountAmount amount={amount} currency={currency} hasPositiveSymbol style={styles.amount} />
);

const styles = StyleSheet.create({
  amount: { fontFamily: 'Montserrat-ExtraBold', fontSize: 26, lineHeight: 32, textAlign: 'center' },
});
