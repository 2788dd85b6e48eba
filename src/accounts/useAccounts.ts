import { RemoteData, isMissing, useLoadOnFocus } from '@zq/core';
import { useCallback, useMemo, useRef } from 'react';
import { useStores } from '@/shared/store/access';
import type { AccountsListAnswer, Prestation } from './prestation';

type Accounts<A> = [selected: RemoteData<A>, reload: () => Promise<boolean>, all: Prestation[] | null];

/**
 * Returns `[selected, reload, all]` for an observer component. `selected` is the part of the list of accounts
 * that `select` returns. The list loads once the screen has the focus. If `select` returns a copy, pass the
 * same function on every render, or `selected` changes each time.
 */
export const useAccounts = <A>(select: (answer: AccountsListAnswer) => A): Accounts<A> => {
  const { accountsStore } = useStores();
  const list = accountsStore.remoteAccountsList;
  const reload = useCallback(() => accountsStore.fetchAccounts(true), [accountsStore]);

  // Several components of a screen can use this hook. Only the first one starts the load.
  useLoadOnFocus(list, () => isMissing(accountsStore.remoteAccountsList) && reload());

  const selected = useMemo(() => RemoteData.selectRemoteData(list, select), [list, select]);
  const latest = useRef(selected);
  if (!holdsTheSame(latest.current, selected)) {
    latest.current = selected;
  }
  return [latest.current, reload, accountsStore.allAccounts];
};

const holdsTheSame = <A>(a: RemoteData<A>, b: RemoteData<A>) =>
  a === b || (RemoteData.isSuccess(a) && RemoteData.isSuccess(b) && a.value === b.value);
