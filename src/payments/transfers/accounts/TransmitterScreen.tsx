/*
 * Shows the accounts that can pay, with their balances, and hands the payee named by the route to
 * the store. `useFocusNavigationId` decides on focus whether the parameters still count.
 */
import { Page } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { useReplaceScreen } from '@/payments/common/useReplaceScreen';
import { useStores } from '@/shared/store/access';
import { TransmitterList } from './TransmitterList';
import { useFetchAccounts } from './useFetchAccounts';
import { useFocusNavigationId } from './useFocusNavigationId';

/** Step of the wizard for the account that pays. */
export const TransmitterScreen = observer(() => {
  const { vupriStore } = useStores();
  const replace = useReplaceScreen();
  useFetchAccounts();
  // `useCallback` keeps the function stable: a new one on each render would run the focus effect
  // again.
  useFocusNavigationId(
    useCallback(
      (id, iban) => {
        // An IBAN wins if the route also has an id.
        if (iban) {
          vupriStore.editSelectedBeneficiaireByIban(iban, replace);
        } else if (id) {
          vupriStore.editSelectedBeneficiaireIdPrestation(id);
        } else {
          vupriStore.resetSelectedBeneficiaireIdPrestation();
        }
      },
      [replace, vupriStore],
    ),
  );
  return (
    <Page>
      <TransmitterList showAccountBalance />
    </Page>
  );
});
