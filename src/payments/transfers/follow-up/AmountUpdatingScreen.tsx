/*
 * Lets the customer change the amount of an existing order. `OrderStep` supplies the order and the
 * update; the form starts from the unchanged amount, and the new one is sent as a string.
 */
import { AmountSuccess } from '../amount/AmountSuccess';
import { OrderStep, type OrderStepProps } from './OrderStep';
import { unchangedOrder } from './unchangedOrder';

export const AmountUpdatingScreen = (props: OrderStepProps) => (
  <OrderStep {...props}>
    {(order, update, isLoading) => (
      <AmountSuccess
        amount={unchangedOrder(order).an200_amount ?? ''}
        buttonSubmitLabel="Valider"
        isLoading={isLoading}
        onValidate={(amount) => update({ an200_amount: String(amount) })}
      />
    )}
  </OrderStep>
);
