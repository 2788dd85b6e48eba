/*
 * Centres a balance and its info button in one row. A missing amount is passed on as it is, not
 * turned into 0. The explanation becomes the single paragraph of the pop-in, and its label goes
 * along as the accessibility label.
 */
import { RowWrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { LargeAmount } from '../LargeAmount';
import { InfoBulleModal } from './InfoBulleModal';

type Props = { amount?: number | null; currency: string; info: string; infoLabel: string };

/** Balance above a list of operations, with a button that explains it. */
export const AccountBalance = ({ amount, currency, info, infoLabel }: Props) => (
  <RowWrapper kind="regular" style={styles.row}>
    <LargeAmount amount={amount} currency={currency} />
    <InfoBulleModal listParagraph={[info]} accessibilityLabel={infoLabel} />
  </RowWrapper>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center' },
});
