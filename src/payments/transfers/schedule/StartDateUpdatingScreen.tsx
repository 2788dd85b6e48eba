/*
 * Moves the next payment of an existing permanent transfer. The order supplies the allowed range
 * and the day selected at first. A validated date is either sent at once or, if it falls after the
 * last payment, carried to the end date step.
 */
import { formatDateFr, parseDateOptionFrToDate } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { movedDayOf } from '../rules/orders';
import { today } from '../rules/schedule';
import { StartDateSuccess } from './StartDateSuccess';

export const StartDateUpdatingScreen = (props: OrderStepProps) => (
  <OrderStep isAboutNextDay {...props}>
    {(order, update, isLoading) => (
      <StartDateSuccess
        minDate={parseDateOptionFrToDate(order.firstPossibleNextDueDate)}
        maxDate={parseDateOptionFrToDate(order.lastPossibleNextDueDate)}
        selectedStartDate={parseDateOptionFrToDate(order.nextDueDateRequested) ?? today()}
        dateToDisplay={movedDayOf(order)}
        isLoading={isLoading}
        onValidate={(date) => {
          // French text form of the date, used both in the update and in the route params. The end
          // date step parses it back with `parseDateOptionFrToDate`.
          const startDate = formatDateFr(date);
          const lastDate = parseDateOptionFrToDate(order.lastExecutionDateToDisplay);
          // With a last payment on 31 March, 15 March is sent directly while 2 April leads to the
          // end date step. An order without a last payment date also takes the direct path.
          if (lastDate && date > lastDate) {
            // The next payment would come after the end, so the customer has to choose a new end. That step
            // sends both dates.
            props.navigation.navigate(Routes.UpdatePermanentTransferEndDate, {
              ...props.route.params,
              startDate,
            });
          } else {
            update({ dt10_nextDueDate: startDate });
          }
        }}
      />
    )}
  </OrderStep>
);
