import { RemoteData, tuple, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';
import { useAccountsFirst } from '../useAccountsFirst';

/**
 * Returns `[token, cagnotte, retry]`: the customer's key for the partner, the kitty, and a function that
 * loads the kitty again after a failure, and first the key if that is missing.
 */
export const useInfoCashback = () => {
  const { cashbackStore } = useStores();
  const { remoteInfoTokenCashback: token, remoteInfoCagnotteCashback: cagnotte } = cashbackStore;
  const [areAccountsThere] = useAccountsFirst();
  useLoadOnFocus(cagnotte, cashbackStore.fetchInfoCagnotteCashback, areAccountsThere);

  const retry = async () => {
    if (RemoteData.isFailure(token)) {
      await cashbackStore.fetchTokenCashback();
    }
    await cashbackStore.fetchInfoCagnotteCashback();
  };
  return tuple(
    RemoteData.selectRemoteData(token, ({ donnees }) => donnees),
    cagnotte,
    retry,
  );
};
