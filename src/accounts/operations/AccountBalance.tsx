import { AccountAmount, RowWrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { InfoBulleModal } from './InfoBulleModal';

type Props = { amount?: number | null; currency: string; info: string; infoLabel: string };

/** Balance above a list of operations, with a button that explains it. */
export const AccountBalance = ({ amount = null, currency, info, infoLabel }: Props) => (
  <RowWrapper kind="regular" style={styles.row}>
    <AccountAmount amount={amount} currency={currency} style={styles.amount} />
    <InfoBulleModal listParagraph={[info]} accessibilityLabel={infoLabel} />
  </RowWrapper>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center' },
  amount: { fontFamily: 'Montserrat-ExtraBold', fontSize: 26, lineHeight: 34, textAlign: 'center' },
});
