import { formatAmountWithoutPositiveSymbol, formatAmountWithPositiveSymbol } from './amounts';
import { GenericAmount, type GenericAmountProps } from './GenericAmount';

export type AccountAmountProps = Partial<Omit<GenericAmountProps, 'formatAmount' | 'currency'>> & {
  /** Euros where the bank names none. */
  currency?: string | null;
  hasPositiveSymbol?: boolean;
};

/** An amount of money, as every screen shows it. */
export const AccountAmount = ({
  amount = 0,
  currency,
  hasPositiveSymbol = false,
  ...props
}: AccountAmountProps) => (
  <GenericAmount
    {...props}
    amount={amount}
    currency={currency ?? ''}
    formatAmount={hasPositiveSymbol ? formatAmountWithPositiveSymbol : formatAmountWithoutPositiveSymbol}
  />
);
