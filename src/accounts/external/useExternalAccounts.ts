import { RemoteData, useLoadOnFocus } from '@zq/core';
import { useMemo } from 'react';
import { useStores } from '@/shared/store/access';
import type { ExternalAccountsAnswer } from './records';

/**
 * What an observer component needs of the accounts at other banks: [what is selected, retry]. They are asked for
 * once the customer's own accounts are there.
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
