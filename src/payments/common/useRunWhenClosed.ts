import { useIsMountedRef } from '@zq/core';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Returns a function that runs some work once this screen has closed, or at once if it already has. This is
 * for work that clears the screen's own data. While the screen is open, that data would load again and
 * replace what the customer has typed or is reading. Later work replaces earlier work that still waits.
 */
export const useRunWhenClosed = (): ((work: () => void) => void) => {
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
