import type { RemoteData } from '@zq/core';
import { useCallback } from 'react';
import type { AccountsListAnswer, Prestation } from './prestation';
import { selectAccount, selectSyntheseParGroupeProduit } from './selectors';
import { useAccounts } from './useAccounts';

type Account = [account: RemoteData<Prestation | undefined>, reload: () => Promise<boolean>];

/**
 * Returns `[account, reload]` for an observer component. The account is undefined if the customer has none
 * with this id.
 */
export const useAccount = (id: string | undefined): Account => {
  const [account, reload] = useAccounts(
    useCallback(
      (answer: AccountsListAnswer) => selectAccount(id)(selectSyntheseParGroupeProduit(answer)),
      [id],
    ),
  );
  return [account, reload];
};
