import { formatDateFr, parseDateOptionFrToDate } from '@zq/core';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { CodePeriodicityToPeriodicityForUpdate } from '../rules/periodicity';
import { today } from '../rules/schedule';
import type { OrderDetail } from '../services/records';
import { EndDateSuccess } from './EndDateSuccess';

/** The next payment can have been moved past the former end: its new day comes along, and is sent with the new end. */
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
            update({ dt10_nextDueDate: nextDueDate || undefined, dt10_endDate: formatDateFr(date) })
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

/** The end that the order has, unless it would now end before it begins. */
const getInitialLastExecutionDateToDisplay = (minDate: Date, lastDate: Date = today()): Date =>
  lastDate > minDate ? lastDate : minDate;
