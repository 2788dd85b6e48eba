import { useTheme } from '@zq/components';
import { LargeAmount } from '@/accounts/LargeAmount';

type BalanceProps = { amount: number; currency: string; isUnderlined?: boolean };

/** Balance in the large type of the gauge. Its colour doesn't depend on the sign. */
export const Balance = ({ isUnderlined = false, ...balance }: BalanceProps) => {
  const { color } = useTheme().components.common.titleColor.regular;
  return (
    <LargeAmount
      {...balance}
      isBold
      fontSize={28}
      room={ROOM}
      style={{ color, textDecorationLine: isUnderlined ? 'underline' : 'none' }}
    />
  );
};

/** Width between the two ends of the gauge. */
const ROOM = 200;
