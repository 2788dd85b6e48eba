import { observer } from 'mobx-react-lite';
import { AmountSuccess } from '../amount/AmountSuccess';
import { OrderStep, type OrderStepProps } from './OrderStep';
import { unchangedOrder } from './unchangedOrder';
import { useOrderDetail } from './useOrderDetail';
import { useUpdatePermanentTransfer } from './useUpdatePermanentTransfer';

export const AmountUpdatingScreen = observer(({ route }: OrderStepProps) => {
  const detail = useOrderDetail(route.params?.refSI ?? '');
  const { isLoading, updatePermanentTransfer } = useUpdatePermanentTransfer();
  return (
    <OrderStep order={detail}>
      {(order) => (
        <AmountSuccess
          amount={unchangedOrder(order, null).an200_amount ?? ''}
          buttonSubmitLabel="Valider"
          isLoading={isLoading}
          onValidate={(amount) => void updatePermanentTransfer(order, { an200_amount: String(amount) })}
        />
      )}
    </OrderStep>
  );
});
