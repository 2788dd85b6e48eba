/*
 * Shows the list of payees and reads what the route carries on focus. An id in the route names the
 * other side, the paying account, and goes to the store; without one, the store's reset runs.
 * Account loading starts separately through `useFetchAccounts`.
 */
import { Page } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { useStores } from '@/shared/store/access';
import { DestinationList } from './DestinationList';
import { useFetchAccounts } from './useFetchAccounts';
import { useFocusNavigationId } from './useFocusNavigationId';

/** Step of the wizard for the account that receives the money. */
export const DestinationScreen = observer(() => {
  const { vupriStore } = useStores();
  useFetchAccounts();
  useFocusNavigationId(
    useCallback(
      (id) => {
        if (id) {
          vupriStore.editSelectedTransmitterIdPrestation(id);
        } else {
          vupriStore.resetSelectedTransmitterIdPrestation();
        }
      },
      [vupriStore],
    ),
  );
  return (
    <Page>
      <DestinationList />
    </Page>
  );
});
