import { tuple, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** The customer's contracts under the offer, and what asks for them again. */
export const usePelagioAccounts = () => {
  const { pelagioAccountsStore } = useStores();
  const { pelagioAccounts, fetchPelagioAccounts } = pelagioAccountsStore;
  useLoadOnFocus(pelagioAccounts, fetchPelagioAccounts);
  return tuple(pelagioAccounts, fetchPelagioAccounts);
};
