/*
 * Shows an amount with its currency in large type, in the theme's regular title colour.
 */
import { useTheme } from '@zq/components';
import { LargeAmount } from '@/accounts/LargeAmount';

export const HugeAccountAmount = (props: { amount: number; currency: string }) => (
  <LargeAmount
    {...props}
    fontSize={36}
    lineHeight={42}
    style={useTheme().components.common.titleColor.regular}
  />
);
