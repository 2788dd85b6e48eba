import { RemoteData, tuple } from '@zq/core';
import { useStores } from '@/shared/store/access';

/**
 * Returns `[areThere, haveFailed]` for the accounts. A widget loads its own data only once they are there.
 * Otherwise, it could open a sign-in by itself. If the accounts have failed, such a widget loads nothing and
 * takes no room. Call this hook from an observer.
 */
export const useAccountsFirst = () => {
  const { remoteAccountsList } = useStores().accountsStore;
  return tuple(RemoteData.isSuccess(remoteAccountsList), RemoteData.isFailure(remoteAccountsList));
};
