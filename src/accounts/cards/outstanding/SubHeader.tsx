/*
 * Renders the heading of one future debit: a row with its date and total, then a notice if the
 * bank marks the debit with `misAJour`. The total goes through `readMontant`, so a missing amount
 * reaches `AccountAmount` as NaN and not as 0.
 */
import { AccountAmount, Icon, Paragraph, Tile, TitleWithLine, Wrapper } from '@zq/components';
import { formatDateFr } from '@zq/core';
import { StyleSheet } from 'react-native';
import { readMontant, type DebitCarte } from './records';

/** Date and total of a future debit. */
export const SubHeader = ({ debit, devise }: { debit: DebitCarte; devise: string }) => (
  <>
    <Total title={`Débité le ${formatDateFr(debit.dateEcheance)}`} devise={devise}>
      {readMontant(debit.montant)}
    </Total>
    {debit.misAJour && <UpdateInProgressNote />}
  </>
);

/**
 * `children` is a number, so callers write `{0}`. A bare 0 between the tags would be text and fail
 * the type check.
 */
type TotalProps = { title: string; devise: string; children: number };

/** Amount beside its title. */
export const Total = ({ title, devise, children }: TotalProps) => (
  <Wrapper marginHorizontal kind="small" style={styles.total}>
    <TitleWithLine kind="secondary">{title}</TitleWithLine>
    <AccountAmount amount={children} currency={devise} isBold style={styles.amount} />
  </Wrapper>
);

const UpdateInProgressNote = () => (
  <Wrapper marginHorizontal kind="small">
    <Tile innerStyle={styles.note}>
      <Icon name="picto_err" size={32} />
      <Paragraph style={styles.noteText}>Mise à jour en cours</Paragraph>
    </Tile>
  </Wrapper>
);

/**
 * If title and amount don't fit side by side, the amount wraps to the next line, where its
 * automatic left margin still keeps it on the right.
 */
const styles = StyleSheet.create({
  total: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  amount: { fontSize: 16, lineHeight: 22, marginLeft: 'auto' },
  note: { alignItems: 'center' },
  noteText: { flexShrink: 1, marginLeft: 12 },
});
