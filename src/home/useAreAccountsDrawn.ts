import { RemoteData } from '@zq/core';
import { useEffect, useState } from 'react';
import { useStores } from '@/shared/store/access';

/**
 * Whether the accounts are on screen, or have failed: what the customer did not come for waits until then, its code
 * as well. Only an observer sees it change.
 */
export const useAreAccountsDrawn = (): boolean => {
  const { remoteAccountsList } = useStores().accountsStore;
  const isSettled = RemoteData.isSuccess(remoteAccountsList) || RemoteData.isFailure(remoteAccountsList);
  const [areDrawn, setAreDrawn] = useState(false);
  useEffect(() => {
    if (!isSettled) {
      return undefined;
    }
    const frame = requestAnimationFrame(() => setAreDrawn(true));
    return () => cancelAnimationFrame(frame);
  }, [isSettled]);
  return areDrawn;
};
