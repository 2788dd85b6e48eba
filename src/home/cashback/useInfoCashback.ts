import { RemoteData, tuple, useLoadOnFocus } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** What the customer may see of the service, their kitty, and what asks again for whichever of them is missing. */
export const useInfoCashback = () => {
  const { accountsStore, cashbackStore } = useStores();
  const { remoteInfoTokenCashback: token, remoteInfoCagnotteCashback: cagnotte } = cashbackStore;
  useLoadOnFocus(
    cagnotte,
    cashbackStore.fetchInfoCagnotteCashback,
    RemoteData.isSuccess(accountsStore.remoteAccountsList),
  );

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
