import { useLoadOnFocus } from '@zq/core';
import { useEffect } from 'react';
import { useStores } from '@/shared/store/access';

/**
 * Loads the accounts when the screen opens, and again if they are cleared. After a failure, the next screen
 * that opens tries again.
 */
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
