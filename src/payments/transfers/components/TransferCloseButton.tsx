import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { PressableIcon } from '@zq/components';
import { RemoteData } from '@zq/core';
import { openInTransfers, resetNavigation, type StackNavigation } from '@/payments/common/navigation';
import { headerButtonStyle } from '@/shared/navigation/header';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { TransferType } from '../rules/types';

type Change = RouteProp<Record<string, { refSI?: string } | undefined>>;

/** The way out of the wizard; who changes or cancels an order returns to it. */
export const TransferCloseButton = () => {
  const navigation = useNavigation<StackNavigation>();
  const { permanentTransferStore } = useStores();
  const refSI = useRoute<Change>().params?.refSI;

  const leave = () => {
    if (refSI) {
      const order = permanentTransferStore.orders.of(refSI).detail.peekData();
      const isOneOff =
        order && RemoteData.isSuccess(order) && order.value.donnees.typeVirement !== TransferType.VPR;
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
