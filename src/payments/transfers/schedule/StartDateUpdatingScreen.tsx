import { formatDateFr, parseDateOptionFrToDate, useFocusDataStore, type ServerAnswer } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { OrderStep, type OrderStepProps } from '../follow-up/OrderStep';
import { useUpdatePermanentTransfer } from '../follow-up/useUpdatePermanentTransfer';
import { today } from '../rules/schedule';
import type { ModifiableOrder } from '../services/records';
import { StartDateSuccess } from './StartDateSuccess';

export const StartDateUpdatingScreen = observer(({ route, navigation }: OrderStepProps) => {
  const { refSI = '' } = route.params ?? {};
  const { permanentTransferStore } = useStores();
  const { isLoading, updatePermanentTransfer } = useUpdatePermanentTransfer();

  const change = (order: ModifiableOrder, date: Date) => {
    permanentTransferStore.setStartDateValue(date);
    const lastDate = parseDateOptionFrToDate(order.lastExecutionDateToDisplay);
    if (lastDate && date > lastDate) {
      // It would begin after its end, which has to be chosen anew.
      navigation.navigate(Routes.UpdatePermanentTransferEndDate, { refSI });
    } else {
      void updatePermanentTransfer(order, {});
    }
  };

  return (
    <OrderStep order={useOrderDetailModificationPermanentTransfer(refSI)}>
      {(order) => (
        <StartDateSuccess
          minDate={parseDateOptionFrToDate(order.firstPossibleNextDueDate)}
          maxDate={parseDateOptionFrToDate(order.lastPossibleNextDueDate)}
          selectedStartDate={parseDateOptionFrToDate(order.nextDueDateRequested) ?? today()}
          dateToDisplay={(isMoved(order) && order.dateToDisplay) || undefined}
          isLoading={isLoading}
          onValidate={(date) => change(order, date)}
        />
      )}
    </OrderStep>
  );
});

/** The order with the days that the bank allows for its next payment. */
const useOrderDetailModificationPermanentTransfer = (refSI: string) =>
  useFocusDataStore(
    useStores().orderDetailModificationPermanentTransferVupriDataStore,
    ({ donnees }: ServerAnswer<ModifiableOrder>) => donnees,
    { an200_idVirement: refSI },
  );

/** On a day of rest the bank makes no transfer, and does it on the next one. */
const isMoved = ({ nextDueDateRequested, dateToDisplay }: ModifiableOrder) =>
  nextDueDateRequested !== dateToDisplay && dateToDisplay !== formatDateFr(today());
