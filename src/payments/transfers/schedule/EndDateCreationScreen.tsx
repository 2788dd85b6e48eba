/*
 * Connects the end date form to the wizard's store when a permanent transfer is created. The start
 * date and the periodicity set the earliest end, and a validated date goes back to the store
 * together with the navigation function.
 */
import { observer } from 'mobx-react-lite';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { useOngoingTransfer } from '../components/useOngoingTransfer';
import { computeNextMinEndDate, today } from '../rules/schedule';
import { EndDateSuccess } from './EndDateSuccess';

export const EndDateCreationScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();
  useOngoingTransfer();
  const {
    permanentTransferStartDate: startDate,
    permanentTransferPeriodicity: periodicity,
    permanentTransferEndDate: endDate,
  } = vupriStore;
  // A stored end date is shown again if it is later than this minimum. With a minimum of 10 March,
  // a stored 5 March is replaced by 10 March in the form, but the store keeps its value until
  // validation.
  const minDate = computeNextMinEndDate(startDate, periodicity) ?? today();
  return (
    <EndDateSuccess
      minDate={minDate}
      selectedEndDate={endDate && minDate < endDate ? endDate : minDate}
      startDate={startDate}
      periodicity={periodicity}
      onValidate={(date) => vupriStore.setPermanentTransferEndDate(date, navigation.navigate)}
    />
  );
});
