import type { RemoteData } from '@zq/core';
import { useCallback } from 'react';
import type { AccountsListAnswer, Prestation } from './prestation';
import { selectAccount, selectSyntheseParGroupeProduit } from './selectors';
import { useAccounts } from './useAccounts';

type Account = [account: RemoteData<Prestation | undefined>, reload: () => Promise<boolean>];

/** The account that an observer component is about; nothing when the customer has none of that id. */
export const useAccount = (id: string | undefined): Account => {
  const [account, reload] = useAccounts(
    useCallback(
      (answer: AccountsListAnswer) => selectAccount(id)(selectSyntheseParGroupeProduit(answer)),
      [id],
    ),
  );
  return [account, reload];
};
