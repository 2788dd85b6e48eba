import {
  AccountAmount,
  formatAmountWithoutPositiveSymbol,
  getMaxFontSizeMultiplier,
  useTheme,
} from '@zq/components';

type BalanceProps = { amount: number; currency: string; isUnderlined?: boolean };

/** Balance in the large type of the gauge. Its colour doesn't depend on the sign. */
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
/** Width between the two ends of the gauge. */
const ROOM = 200;
/** Average width of a digit or a space, as a part of the font size. */
const DIGIT_WIDTH = 0.54;

const fittingSize = (amount: string): number => {
  const length = amount.length + ' €'.length;
  return Math.min(LARGEST, ROOM / (length * DIGIT_WIDTH * getMaxFontSizeMultiplier()));
};
