/*
 * Lets the customer change the reason and the reference of an existing order, with the same form
 * as the wizard.
 */
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { ReasonSuccess } from './ReasonSuccess';

/**
 * `OrderStep` supplies the order and the function that saves; a null text reaches `update` as
 * undefined if left untouched.
 */
export const ReasonUpdatingScreen = (props: OrderStepProps) => (
  <OrderStep {...props}>
    {(order, update, isLoading) => (
      <ReasonSuccess
        reason={order.motifVirement}
        paymentReference={order.referencePaiement}
        buttonSubmitLabel="Valider"
        isLoading={isLoading}
        onValidate={(cl500_motif, cl500_referencePaiement) =>
          update({ cl500_motif, cl500_referencePaiement })
        }
      />
    )}
  </OrderStep>
);
