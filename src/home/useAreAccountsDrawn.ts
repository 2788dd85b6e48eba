import { RemoteData } from '@zq/core';
import { useStores } from '@/shared/store/access';
import { useIsDrawn } from './useIsDrawn';

/**
 * Whether the accounts are on screen, or have failed: what the customer did not come for waits until then, its code
 * as well. Only an observer sees it change.
 */
export const useAreAccountsDrawn = (): boolean => {
  const { remoteAccountsList } = useStores().accountsStore;
  return useIsDrawn(RemoteData.isSettled(remoteAccountsList));
};
