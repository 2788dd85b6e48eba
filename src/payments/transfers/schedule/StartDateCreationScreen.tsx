import { Page } from '@zq/components';
import { RemoteData, parseDateOptionFrToDate } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useKeptOnceLoaded } from '@/payments/common/useKeptOnceLoaded';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { AccountsSpinner } from '../accounts/AwaitedAccounts';
import { useFetchAccounts } from '../accounts/useFetchAccounts';
import { useOngoingTransfer } from '../components/useOngoingTransfer';
import { today } from '../rules/schedule';
import type { TransferAccounts } from '../services/records';
import { StartDateSuccess } from './StartDateSuccess';

/**
 * Step of the wizard for the start of a permanent transfer. It waits for the accounts, because the days that
 * the bank allows come with them.
 */
export const StartDateCreationScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { vupriStore } = useStores();
  useOngoingTransfer();
  useFetchAccounts();
  const accounts = useKeptOnceLoaded(vupriStore.accounts.data);
  return RemoteData.isSuccess(accounts) ? (
    <StartDateSuccess
      {...toBounds(accounts.value.donnees, vupriStore.permanentTransferStartDate)}
      onValidate={(date) => vupriStore.setPermanentTransferStartDate(date, navigation.navigate)}
    />
  ) : (
    <Page>
      <AccountsSpinner />
    </Page>
  );
});

/** Returns the limits for the date. If the bank gives none, the customer can choose any day. */
const toBounds = ({ viperData }: TransferAccounts, chosen: Date | null) => {
  const minDate = parseDateOptionFrToDate(viperData?.premiereDateDebutPossible);
  return {
    minDate,
    maxDate: parseDateOptionFrToDate(viperData?.derniereDateDebutPossible),
    selectedStartDate: chosen ?? minDate ?? today(),
  };
};
