import {
  AccountAmount,
  formatAmountWithoutPositiveSymbol,
  getMaxFontSizeMultiplier,
  useTheme,
} from '@zq/components';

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
        fontSize: fittingSize(formatAmountWithoutPositiveSymbol(amount)),
        lineHeight: 34,
        textAlign: 'center',
        textDecorationLine: isUnderlined ? 'underline' : 'none',
      }}
    />
  );
};

const LARGEST = 28;
/** Between the ends of the gauge. */
const ROOM = 200;
/** On average, of a digit or a space, in the font's size. */
const DIGIT_WIDTH = 0.54;

const fittingSize = (amount: string): number => {
  const length = amount.length + ' €'.length;
  return Math.min(LARGEST, ROOM / (length * DIGIT_WIDTH * getMaxFontSizeMultiplier()));
};
