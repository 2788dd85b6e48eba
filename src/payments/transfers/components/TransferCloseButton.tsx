import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { PressableIcon } from '@zq/components';
import {
  openInTransfers,
  resetNavigation,
  screensInTransfers,
  type StackNavigation,
} from '@/payments/common/navigation';
import { headerButtonStyle } from '@/shared/navigation/header';
import { Routes } from '@/shared/navigation/routes';

type Change = RouteProp<Record<string, { refSI?: string } | undefined>>;

/**
 * Cross that leaves the wizard. If the customer is changing or ending an order, it leads back to that order.
 */
export const TransferCloseButton = () => {
  const navigation = useNavigation<StackNavigation>();
  const refSI = useRoute<Change>().params?.refSI;

  const leave = () => {
    if (refSI) {
      // The page that is open below decides, because the order itself can still be loading.
      const isOneOff = screensInTransfers().some(
        ({ name, params }) =>
          name === Routes.OneOffTransferDetail && (params as Change['params'])?.refSI === refSI,
      );
      openInTransfers(isOneOff ? Routes.OneOffTransferDetail : Routes.PermanentTransferDetail, { refSI });
    } else {
      resetNavigation(navigation);
    }
  };

  return (
    <PressableIcon
      icon="ico_close"
      kind="dark"
      accessibilityLabel="Retour aux types de virements"
      innerStyle={headerButtonStyle}
      onPress={leave}
    />
  );
};
