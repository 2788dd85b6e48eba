import {
  Platform,
  TurboModuleRegistry,
  UIManager,
  requireNativeComponent,
  type TurboModule,
} from 'react-native';
import type { ViewProps } from 'react-native';
import type { WalletCard } from './types';

type Manager = TurboModule & {
  canAddPaymentPass: (
    idCarteWallet: string | null,
    numeroCarteLastDigits: string,
    libelle: string,
    embossage: string,
    aliasCarte: string,
  ) => Promise<boolean>;
};

/** True if the wallet of this iPhone accepts the card. */
export const canAddPaymentPass = async (card: WalletCard): Promise<boolean> => {
  if (Platform.OS !== 'ios') {
    return false;
  }
  const manager = TurboModuleRegistry.get<Manager>('RNApplePayManager');
  return (
    (await manager?.canAddPaymentPass(
      card.idCarteWallet,
      card.numeroCarteLastDigits,
      card.libelle,
      card.embossage,
      card.aliasCarte,
    )) ?? false
  );
};

const VIEW = 'ApplePayView';
const NativeView = UIManager.hasViewManagerConfig?.(VIEW) ? requireNativeComponent<ViewProps>(VIEW) : null;

/** Button of the system that adds a card to the wallet: the one that `canAddPaymentPass` checked last. */
export const ApplePayView = (props: ViewProps) => NativeView && <NativeView {...props} />;
