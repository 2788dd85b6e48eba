import type { ViewProps } from 'react-native';
import type { WalletCard } from './types';

/** A browser has no wallet that takes cards from us. */
export const canAddPaymentPass = async (_card: WalletCard): Promise<boolean> => false;

export const ApplePayView = (_props: ViewProps) => null;
