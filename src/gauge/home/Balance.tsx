import { AccountAmount, useTheme } from '@zq/components';

type BalanceProps = { amount: number; currency: string; isUnderlined?: boolean };

/** The balance in the large type of the gauge, in one colour whatever its sign. */
export const Balance = ({ amount, currency, isUnderlined = false }: BalanceProps) => {
  const { color } = useTheme().components.common.titleColor.regular;
  return (
    <AccountAmount
      amount={amount}
      currency={currency}
      isBold
      style={{
        color,
        fontSize: 28,
        lineHeight: 34,
        textAlign: 'center',
        textDecorationLine: isUnderlined ? 'underline' : 'none',
      }}
    />
  );
};
