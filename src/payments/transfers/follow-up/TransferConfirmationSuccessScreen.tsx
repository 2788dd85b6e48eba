import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { useCallback } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { ConfirmationSuccess } from '../recap/ConfirmationSuccess';
import { TransferType, getIntituleTypeOfTransferForDetail } from '../rules/types';
import type { OrderDetail } from '../services/records';
import type { OrderStepProps } from './OrderStep';
import { RemoteOrderDetail } from './RemoteOrderDetail';

/** An order has been stopped or cancelled: what it was is read as it stood before. */
export const TransferConfirmationSuccessScreen = ({ route, navigation }: OrderStepProps) => {
  const { orderDetailVupriDataStore } = useStores();

  useFocusEffect(useCallback(() => () => orderDetailVupriDataStore.clear(), [orderDetailVupriDataStore]));

  return (
    <RemoteOrderDetail refSI={route.params?.refSI ?? ''}>
      {(order) => <Confirmation order={order} onGoToHome={() => navigation.navigate(Routes.TransfersHub)} />}
    </RemoteOrderDetail>
  );
};

const Confirmation = ({ order, onGoToHome }: { order: OrderDetail; onGoToHome: () => void }) => {
  const { typeVirement, statut, montantToDisplay: amount } = order;

  useFocusEffect(
    useCallback(() => {
      void AnalyticsService.trackScreen('SuccessStopOrder', {
        action: typeVirement === TransferType.VPR ? 'arret' : 'annulation',
        type: customSlugify(getIntituleTypeOfTransferForDetail(typeVirement)),
        status: customSlugify(statut),
      });
    }, [typeVirement, statut]),
  );

  return (
    <ConfirmationSuccess
      transferSuccessConfig={{ amount, typeVirement, isCancel: true }}
      onGoToHome={onGoToHome}
    />
  );
};
