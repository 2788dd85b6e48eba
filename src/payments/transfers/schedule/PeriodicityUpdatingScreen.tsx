import { observer } from 'mobx-react-lite';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { useOrderDetail } from '../follow-up/useOrderDetail';
import { useUpdatePermanentTransfer } from '../follow-up/useUpdatePermanentTransfer';
import { CodePeriodicityToPeriodicityForUpdateReverse } from '../rules/periodicity';
import { PeriodicitySuccess } from './PeriodicitySuccess';

export const PeriodicityUpdatingScreen = observer(({ route }: OrderStepProps) => {
  const detail = useOrderDetail(route.params?.refSI ?? '');
  const { isLoading, updatePermanentTransfer } = useUpdatePermanentTransfer();
  return (
    <OrderStep order={detail} isBusy={isLoading}>
      {(order) => (
        <PeriodicitySuccess
          onSelect={({ id }) =>
            void updatePermanentTransfer(order, {
              cl200_periodicity: CodePeriodicityToPeriodicityForUpdateReverse[id],
            })
          }
        />
      )}
    </OrderStep>
  );
});
