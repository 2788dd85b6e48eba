import { RemoteData } from '@zq/core';
import { useStores } from '@/shared/store/access';
import { useIsDrawn } from './useIsDrawn';

/**
 * True once the accounts are on screen or have failed. Everything that the customer didn't come for is loaded
 * and drawn after that. Call this hook from an observer.
 */
export const useAreAccountsDrawn = (): boolean => {
  const { remoteAccountsList } = useStores().accountsStore;
  return useIsDrawn(RemoteData.isSettled(remoteAccountsList));
};
