/*
 * Gives the loading view, the loaded list and the rows of outstanding amounts the same parts, so
 * that their labels and amounts line up. The wrappers apply their own style after the caller's
 * props, so a `style` passed to them has no effect.
 */
import {
  AccountAmount,
  FlexParagraph,
  RowWrapper,
  SkeletonPlayer,
  Wrapper,
  createSkeletonAnimation,
  useLineLimit,
  type WrapperProps,
} from '@zq/components';
import { StyleSheet } from 'react-native';
import { amountOf } from '@/accounts/montant';
import type { GaugeAmount } from '../../records';

/** Row with a label at one end and amounts at the other. */
export const StyledWrapper = (props: WrapperProps) => <RowWrapper {...props} style={styles.row} />;

export const StyledParagraph = ({ children }: { children: string }) => (
  <FlexParagraph numberOfLines={useLineLimit()} style={styles.label}>
    {children}
  </FlexParagraph>
);

/** Column of amounts. */
export const StyledAmountWrapper = (props: WrapperProps) => <Wrapper {...props} style={styles.amounts} />;

/** Placeholder for an amount that is still loading. */
export const StyledLottie = () => <SkeletonPlayer source={bar} style={styles.bar} />;

/**
 * Has no case for a missing amount. Callers filter with `toldMontant` first.
 */
export const RowAmount = ({ amount }: { amount: GaugeAmount }) => (
  <AccountAmount amount={amountOf(amount)} currency={amount.devise} />
);

/**
 * Shown at 123 by 12, which is three quarters of 164 by 16, so the bar keeps its proportions.
 * Change both sizes together.
 */
const bar = createSkeletonAnimation({
  name: 'last-operation',
  width: 164,
  height: 16,
  bars: [[164, 16, 0, 0]],
});

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', alignItems: 'baseline' },
  label: { marginRight: 8 },
  amounts: { alignItems: 'flex-end', gap: 8 },
  bar: { width: 123, height: 12, alignSelf: 'flex-end' },
});
