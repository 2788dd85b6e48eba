import { formatDateFr, parseDateOptionFrToDate } from '@zq/core';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { withoutTime } from '../follow-up/unchangedOrder';
import { CodePeriodicityToPeriodicityForUpdate } from '../rules/periodicity';
import { today } from '../rules/schedule';
import type { OrderDetail } from '../services/records';
import { EndDateSuccess } from './EndDateSuccess';

/**
 * `startDate` is there if the customer has just moved the next payment past the end. It is sent together with
 * the new end.
 */
type Props = OrderStepProps & { route: { params?: { startDate?: string } } };

export const EndDateUpdatingScreen = (props: Props) => (
  <OrderStep {...props}>
    {(order, update, isLoading) => {
      const nextDueDate = props.route.params?.startDate ?? order.nextDueDateRequested;
      return (
        <EndDateSuccess
          {...toSchedule(order, parseDateOptionFrToDate(nextDueDate))}
          isLoading={isLoading}
          onValidate={(date) =>
            update({ dt10_nextDueDate: withoutTime(nextDueDate), dt10_endDate: formatDateFr(date) })
          }
        />
      );
    }}
  </OrderStep>
);

const toSchedule = (order: OrderDetail, startDate: Date | undefined) => {
  const minDate = (order.periodicite && startDate) || today();
  return {
    startDate: startDate ?? null,
    minDate,
    selectedEndDate: getInitialLastExecutionDateToDisplay(
      minDate,
      parseDateOptionFrToDate(order.lastExecutionDateToDisplay),
    ),
    periodicity: CodePeriodicityToPeriodicityForUpdate[order.periodicite ?? ''] ?? null,
  };
};

/** Returns the end that the order has now, or `minDate` if that is later. */
const getInitialLastExecutionDateToDisplay = (minDate: Date, lastDate: Date = today()): Date =>
  lastDate > minDate ? lastDate : minDate;
