import { useEffect, useState } from 'react';
import { getPendingApplePassesInfo } from './getPendingApplePassesInfo';
import type { ApplePassInfo } from './types';

/** All passes that wait when the screen first shows; none where there is no such wallet. */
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
