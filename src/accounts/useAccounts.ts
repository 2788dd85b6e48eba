import { RemoteData, useLoadOnFocus } from '@zq/core';
import { useCallback, useMemo, useRef } from 'react';
import { useStores } from '@/shared/store/access';
import type { AccountsListAnswer, Prestation } from './prestation';

type Accounts<A> = [selected: RemoteData<A>, reload: () => Promise<boolean>, all: Prestation[] | null];

/**
 * What an observer component needs of the accounts list, which a focused screen loads when it is not there yet.
 * A selector that copies should stay the same between redraws.
 */
export const useAccounts = <A>(select: (answer: AccountsListAnswer) => A): Accounts<A> => {
  const { accountsStore } = useStores();
  const list = accountsStore.remoteAccountsList;
  const reload = useCallback(() => accountsStore.fetchAccounts(true), [accountsStore]);

  // Several components of one screen ask together; the first of them starts the load.
  useLoadOnFocus(list, () => RemoteData.isInitial(accountsStore.remoteAccountsList) && reload());

  const selected = useMemo(() => RemoteData.selectRemoteData(list, select), [list, select]);
  const latest = useRef(selected);
  if (!holdsTheSame(latest.current, selected)) {
    latest.current = selected;
  }
  return [latest.current, reload, accountsStore.allAccounts];
};

const holdsTheSame = <A>(a: RemoteData<A>, b: RemoteData<A>) =>
  a === b || (RemoteData.isSuccess(a) && RemoteData.isSuccess(b) && a.value === b.value);
