import { formatAmountWithoutPositiveSymbol, formatAmountWithPositiveSymbol } from './amounts';
import { GenericAmount, type GenericAmountProps } from './GenericAmount';

export type AccountAmountProps = Partial<Omit<GenericAmountProps, 'formatAmount' | 'currency'>> & {
  /** Currency code from the bank. Euros if it is missing. */
  currency?: string | null;
  hasPositiveSymbol?: boolean;
};

/** Amount of money in the format that every screen uses. */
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
