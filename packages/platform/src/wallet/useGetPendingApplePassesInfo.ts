import { useEffect, useState } from 'react';
import { getPendingApplePassesInfo } from './getPendingApplePassesInfo';
import type { ApplePassInfo } from './types';

/**
 * Returns all passes that waited for their activation when the screen opened. Empty without such a wallet.
 */
export const useGetPendingApplePassesInfo = (): readonly ApplePassInfo[] => {
  const [passes, setPasses] = useState<readonly ApplePassInfo[]>([]);
  useEffect(() => {
    let isShown = true;
    getPendingApplePassesInfo().then(
      (found) => isShown && found && setPasses(found),
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, []);
  return passes;
};
