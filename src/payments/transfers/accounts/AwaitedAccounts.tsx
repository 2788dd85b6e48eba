import { RemoteCommonError } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useStores } from '@/shared/store/access';

/** Where a step waits for the customer's accounts: a way to ask for them again once they have failed. */
export const AwaitedAccounts = observer(({ children }: { children: ReactNode }) => {
  const { accounts, fetchAccountsVuPri } = useStores().vupriStore;
  return RemoteData.isFailure(accounts.data) ? <RemoteCommonError onPress={fetchAccountsVuPri} /> : children;
});
