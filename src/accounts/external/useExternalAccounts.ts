import { RemoteData, useLoadOnFocus } from '@zq/core';
import { useMemo } from 'react';
import { useStores } from '@/shared/store/access';
import type { ExternalAccountsAnswer } from './records';

/**
 * Returns `[selected, retry]` for an observer component. The accounts at other banks load after the
 * customer's own accounts.
 */
export const useExternalAccounts = <A>(
  select: (answer: ExternalAccountsAnswer) => A,
): [RemoteData<A>, () => Promise<boolean>] => {
  const { accountsStore, externalAccountsStore } = useStores();
  const list = externalAccountsStore.remoteExternalAccountslist;
  useLoadOnFocus(
    list,
    externalAccountsStore.fetchExternalAccounts,
    RemoteData.isSuccess(accountsStore.remoteAccountsList),
  );
  const retry = () => {
    externalAccountsStore.reset();
    return externalAccountsStore.fetchExternalAccounts();
  };
  return [useMemo(() => RemoteData.selectRemoteData(list, select), [list, select]), retry];
};
