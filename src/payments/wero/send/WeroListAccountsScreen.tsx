/*
 * Lets the customer pick the account to debit, then stores it in the form the payment needs and
 * moves on.
 */
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { toDebitAccount } from '../accountEntries';
import { AccountStep } from '../components/AccountStep';
import { useWeroListAccountsEmetteur } from './useWeroListAccountsEmetteur';

/** Step for the account that pays. */
export const WeroListAccountsScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { weroTransferStore } = useStores();
  const { accounts, refresh, openSettings } = useWeroListAccountsEmetteur();
  // The offer of other accounts stays hidden until the list has loaded, because the flag exists
  // only in a successful answer. Choosing it opens the settings and leaves the stored account
  // untouched.
  return (
    <AccountStep
      title={'Depuis\nquel compte ?'}
      accounts={accounts}
      hasOtherAccounts={RemoteData.isSuccess(accounts) && accounts.value.hasOtherEligibleAccounts}
      onRetry={refresh}
      onOtherAccount={openSettings}
      onChoose={(entry) =>
        weroTransferStore.setItems({ transmitter: toDebitAccount(entry) }, navigation.navigate)
      }
    />
  );
});
