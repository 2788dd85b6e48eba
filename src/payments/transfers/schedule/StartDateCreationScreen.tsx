import { parseDateOptionFrToDate } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { useFetchAccounts } from '../accounts/useFetchAccounts';
import { useOngoingTransfer } from '../components/useOngoingTransfer';
import { today } from '../rules/schedule';
import { StartDateSuccess } from './StartDateSuccess';

export const StartDateCreationScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();
  useOngoingTransfer();
  useFetchAccounts();
  return (
    <StartDateSuccess
      {...useInitialPermanentTransferData()}
      onValidate={(date) => vupriStore.setPermanentTransferStartDate(date, navigation.navigate)}
    />
  );
});

/** The days that the bank allows; without them any day can be asked for. */
const useInitialPermanentTransferData = () => {
  const { listAccountsVuPri, permanentTransferStartDate } = useStores().vupriStore;
  const { premiereDateDebutPossible, derniereDateDebutPossible } = listAccountsVuPri?.viperData ?? {};
  const minDate = parseDateOptionFrToDate(premiereDateDebutPossible);
  return {
    minDate,
    maxDate: parseDateOptionFrToDate(derniereDateDebutPossible),
    selectedStartDate: permanentTransferStartDate ?? minDate ?? today(),
  };
};
