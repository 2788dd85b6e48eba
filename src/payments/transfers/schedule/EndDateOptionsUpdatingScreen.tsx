import { observer } from 'mobx-react-lite';
import { Routes } from '@/shared/navigation/routes';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { useOrderDetail } from '../follow-up/useOrderDetail';
import { useUpdatePermanentTransfer } from '../follow-up/useUpdatePermanentTransfer';
import { EndDateOptionsSuccess } from './EndDateOptionsSuccess';

export const EndDateOptionsUpdatingScreen = observer(({ route, navigation }: OrderStepProps) => {
  const detail = useOrderDetail(route.params?.refSI ?? '');
  const { isLoading, updatePermanentTransfer } = useUpdatePermanentTransfer();
  return (
    <OrderStep order={detail} isBusy={isLoading}>
      {(order) => (
        <EndDateOptionsSuccess
          onPressUntilFurtherNotice={() => void updatePermanentTransfer(order, { dt10_endDate: undefined })}
          onChooseEndDate={() =>
            navigation.navigate(Routes.UpdatePermanentTransferEndDate, { refSI: order.refSI })
          }
        />
      )}
    </OrderStep>
  );
});
