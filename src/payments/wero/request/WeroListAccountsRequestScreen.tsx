/*
 * Lets the customer pick the account that receives the money and stores the choice in
 * `weroRequestStore`, handing over `navigation.navigate` for the move to the next step. The list
 * comes from `useWeroListAccountRequest`, which also stores a lone account without a tap.
 */
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { toRequestAccount } from '../accountEntries';
import { AccountStep } from '../components/AccountStep';
import { useSettingsDetour } from '../useSettingsDetour';
import { useWeroListAccountRequest } from './useWeroListAccountRequest';

/** Step for the account that receives the money of a request. */
export const WeroListAccountsRequestScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { weroRequestStore } = useStores();
  const [accounts, refresh] = useWeroListAccountRequest();
  const openSettings = useSettingsDetour();
  // `hasOtherAccounts` needs a loaded answer, so it is false during loading and after a failure.
  return (
    <AccountStep
      title={'Vers quel\ncompte ?'}
      accounts={accounts}
      hasOtherAccounts={RemoteData.isSuccess(accounts) && accounts.value.existeCompteEligible}
      onRetry={refresh}
      onOtherAccount={openSettings}
      onChoose={(entry) =>
        weroRequestStore.setItems({ beneficiary: toRequestAccount(entry) }, navigation.navigate)
      }
    />
  );
});
