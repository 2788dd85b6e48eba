/*
 * Confirms the end of an order with the data in its shared record. The order must stay loaded
 * while the page is shown, because the amount, type and status come from it, and is cleared on
 * leaving so that a later page doesn't show the old state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { useCallback } from 'react';
import { toAmountText } from '@/payments/common/amounts';
import { AnalyticsService } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { ConfirmationSuccess } from '../recap/ConfirmationSuccess';
import { TransferType, getIntituleTypeOfTransferForDetail } from '../rules/types';
import type { OrderDetail } from '../services/records';
import type { OrderStepProps } from './OrderStep';
import { RemoteOrderDetail } from './RemoteOrderDetail';
import { useOrder } from './useOrder';

/**
 * Page that confirms that an order was stopped or cancelled. It shows the order as it was before, and clears
 * it when the customer leaves.
 */
export const TransferConfirmationSuccessScreen = ({ route, navigation }: OrderStepProps) => {
  const { refSI = '' } = route.params ?? {};
  const { forget } = useOrder(refSI);

  // The callback does nothing on arrival and returns `forget` as its cleanup, which runs when the
  // page loses focus or closes. Passing `forget` itself as the effect would clear the order on
  // arrival.
  useFocusEffect(useCallback(() => forget, [forget]));

  return (
    <RemoteOrderDetail refSI={refSI}>
      {(order) => <Confirmation order={order} onGoToHome={() => navigation.navigate(Routes.TransfersHub)} />}
    </RemoteOrderDetail>
  );
};

const Confirmation = ({ order, onGoToHome }: { order: OrderDetail; onGoToHome: () => void }) => {
  const { typeVirement, statut, montantToDisplay } = order;

  useFocusEffect(
    useCallback(() => {
      // Type `VPR` is reported as `arret`, every other type as `annulation`. The status is the one
      // in the loaded order.
      void AnalyticsService.trackScreen('SuccessStopOrder', {
        action: typeVirement === TransferType.VPR ? 'arret' : 'annulation',
        type: customSlugify(getIntituleTypeOfTransferForDetail(typeVirement)),
        status: customSlugify(statut),
      });
    }, [typeVirement, statut]),
  );

  return (
    <ConfirmationSuccess
      transferSuccessConfig={{ amount: toAmountText(montantToDisplay), typeVirement, isCancel: true }}
      onGoToHome={onGoToHome}
    />
  );
};
