import { tuple, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** Returns `[contracts, reload]` for the customer's Pelagio contracts. */
export const usePelagioAccounts = () => {
  const { pelagioAccountsStore } = useStores();
  const { pelagioAccounts, fetchPelagioAccounts } = pelagioAccountsStore;
  useLoadOnFocus(pelagioAccounts, fetchPelagioAccounts);
  return tuple(pelagioAccounts, fetchPelagioAccounts);
};
