/*
 * Reads the contracts from the shared store and has them loaded on focus, with the presence of the
 * accounts passed to the loader as its condition.
 */
import { tuple, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';
import { useAccountsFirst } from '../useAccountsFirst';

/** Returns `[contracts, reload]` for the customer's Pelagio contracts. */
export const usePelagioAccounts = () => {
  const { pelagioAccountsStore } = useStores();
  const { pelagioAccounts, fetchPelagioAccounts } = pelagioAccountsStore;
  const [areAccountsThere] = useAccountsFirst();
  useLoadOnFocus(pelagioAccounts, fetchPelagioAccounts, areAccountsThere);
  return tuple(pelagioAccounts, fetchPelagioAccounts);
};
