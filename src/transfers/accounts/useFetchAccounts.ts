import { useLoadOnFocus } from '@zq/core';
import { useEffect } from 'react';
import { useStores } from '@/store/access';

/** Has the accounts there, also after a reset. A load that failed is tried again when a screen is opened anew. */
export const useFetchAccounts = (): void => {
  const { accounts, askForAccounts } = useStores().vupriStore;
  useEffect(askForAccounts, [askForAccounts]);
  useLoadOnFocus(accounts.data, askForAccounts);
};
