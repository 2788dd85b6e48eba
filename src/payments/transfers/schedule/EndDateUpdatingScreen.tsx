import { formatDateFr, parseDateOptionFrToDate } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/shared/store/access';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { getNextDueDate } from '../follow-up/unchangedOrder';
import { useOrderDetail } from '../follow-up/useOrderDetail';
import { useUpdatePermanentTransfer } from '../follow-up/useUpdatePermanentTransfer';
import { CodePeriodicityToPeriodicityForUpdate } from '../rules/periodicity';
import { today } from '../rules/schedule';
import type { OrderDetail } from '../services/records';
import { EndDateSuccess } from './EndDateSuccess';

export const EndDateUpdatingScreen = observer(({ route }: OrderStepProps) => {
  const detail = useOrderDetail(route.params?.refSI ?? '');
  const { permanentTransferStore } = useStores();
  const { isLoading, updatePermanentTransfer } = useUpdatePermanentTransfer();
  return (
    <OrderStep order={detail}>
      {(order) => (
        <EndDateSuccess
          {...toSchedule(order, getNextDueDate(order, permanentTransferStore.startDate))}
          isLoading={isLoading}
          onValidate={(date) => void updatePermanentTransfer(order, { dt10_endDate: formatDateFr(date) })}
        />
      )}
    </OrderStep>
  );
});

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
