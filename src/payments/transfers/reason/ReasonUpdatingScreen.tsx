import { observer } from 'mobx-react-lite';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { useOrderDetail } from '../follow-up/useOrderDetail';
import { useUpdatePermanentTransfer } from '../follow-up/useUpdatePermanentTransfer';
import { ReasonSuccess } from './ReasonSuccess';

export const ReasonUpdatingScreen = observer(({ route }: OrderStepProps) => {
  const detail = useOrderDetail(route.params?.refSI ?? '');
  const { isLoading, updatePermanentTransfer } = useUpdatePermanentTransfer();
  return (
    <OrderStep order={detail}>
      {(order) => (
        <ReasonSuccess
          reason={order.motifVirement}
          paymentReference={order.referencePaiement}
          buttonSubmitLabel="Valider"
          isLoading={isLoading}
          onValidate={(cl500_motif, cl500_referencePaiement) =>
            void updatePermanentTransfer(order, { cl500_motif, cl500_referencePaiement })
          }
        />
      )}
    </OrderStep>
  );
});
