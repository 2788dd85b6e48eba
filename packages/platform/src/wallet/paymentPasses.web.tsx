import type { ViewProps } from 'react-native';
import type { WalletCard } from './types';

/** Always false, because browsers have no wallet for our cards. */
export const canAddPaymentPass = async (_card: WalletCard): Promise<boolean> => false;

export const ApplePayView = (_props: ViewProps) => null;
