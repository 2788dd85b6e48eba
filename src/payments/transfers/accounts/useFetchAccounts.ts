import { useLoadOnFocus } from '@zq/core';
import { useEffect } from 'react';
import { useStores } from '@/shared/store/access';

/** Has the accounts there, also after a reset. A load that failed is tried again when a screen is opened anew. */
export const useFetchAccounts = (isEnabled = true): void => {
  const { accounts, askForAccounts } = useStores().vupriStore;
  useEffect(() => {
    if (isEnabled) {
      askForAccounts();
    }
    // oxlint-disable-next-line react/exhaustive-deps -- once for each screen
  }, []);
  useLoadOnFocus(accounts.data, askForAccounts, isEnabled);
};
