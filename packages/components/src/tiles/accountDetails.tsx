/*
 * Draws the small lines that go with an account's amounts: a date, an instant balance and the
 * coming debit of a card. The components hold no state and leave the wording of an amount, null
 * included, to `AccountAmount`. Only `EncoursOperations` is memoised: `haveSameValues` looks
 * inside `encoursCarte`, so a new object with the same date and amount draws nothing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountAmount } from '../amount/AccountAmount';
import { palette } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { haveSameValues } from './haveSameValues';

/** Date of a balance, in the words of the caller. */
export const DateActualisation = ({ date }: { date: string }) => <Paragraph kind="caption">{date}</Paragraph>;

/**
 * The label stays on one line and may shrink, so in a narrow tile the text gives way before the
 * amount does.
 */
export const InstantBalance = ({
  amount = 0,
  currency = '',
}: {
  /**
   * The default replaces `undefined` only: a missing amount becomes 0, while null goes on to
   * `AccountAmount` as it is.
   */
  amount?: number | null;
  currency?: string;
}) => (
  <View style={styles.instantBalance}>
    <Paragraph kind="captionSmall" numberOfLines={1} style={styles.balanceLabel}>
      Solde instantané :
    </Paragraph>
    <AccountAmount amount={amount} currency={currency} style={styles.smallAmount} />
  </View>
);

/** `montant` is null if the bank doesn't say how much it is. */
export type CardOutstanding = { date: string; montant: number | null };

/** Amount that a deferred debit card will take from the account, and the date. */
export const EncoursOperations = memo(
  ({ encoursCarte, devise }: { encoursCarte: CardOutstanding; devise?: string }) => (
    <View style={styles.outstanding}>
      <Paragraph kind="captionMedium" style={styles.label}>{`Dont débité le ${encoursCarte.date}`}</Paragraph>
      <AccountAmount amount={encoursCarte.montant} currency={devise} style={styles.amount} />
    </View>
  ),
  haveSameValues,
);

/**
 * In `outstanding`, the label can shrink and the amount can't. If the amount wraps to a second
 * line, `marginLeft: 'auto'` keeps it on the right.
 */
const styles = StyleSheet.create({
  label: { flexShrink: 1, marginRight: 8 },
  amount: { flexShrink: 0, marginLeft: 'auto' },
  instantBalance: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'baseline',
    marginLeft: 8,
  },
  balanceLabel: { flexGrow: 1, flexShrink: 1, textAlign: 'right', marginRight: 4 },
  smallAmount: { fontSize: 12, color: palette.faceMedium },
  outstanding: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'baseline',
    marginTop: 8,
  },
});
