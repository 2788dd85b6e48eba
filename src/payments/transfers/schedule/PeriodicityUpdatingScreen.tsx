/*
 * Changes the rhythm of an existing permanent transfer as soon as an answer is pressed. The list's
 * id is first translated into the code for the update, and no other field is sent.
 */
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { CodePeriodicityToPeriodicityForUpdateReverse } from '../rules/periodicity';
import { PeriodicitySuccess } from './PeriodicitySuccess';

export const PeriodicityUpdatingScreen = (props: OrderStepProps) => (
  <OrderStep isList {...props}>
    {(_, update) => (
      <PeriodicitySuccess
        onSelect={({ id }) => update({ cl200_periodicity: CodePeriodicityToPeriodicityForUpdateReverse[id] })}
      />
    )}
  </OrderStep>
);
