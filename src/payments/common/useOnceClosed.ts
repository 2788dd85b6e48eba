import { useIsMountedRef } from '@zq/core';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Gives what puts work off until this screen is closed; afterwards it is done at once. What an open screen shows would
 * be loaded anew as soon as it is forgotten, over what the customer has typed or read there.
 */
export const useOnceClosed = (): ((work: () => void) => void) => {
  const isMounted = useIsMountedRef();
  const due = useRef<() => void>(undefined);
  useEffect(() => () => due.current?.(), []);
  return useCallback(
    (work) => {
      if (isMounted.current) {
        due.current = work;
      } else {
        work();
      }
    },
    [isMounted],
  );
};
