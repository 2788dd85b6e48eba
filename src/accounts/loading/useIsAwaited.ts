import { useEffect, useState } from 'react';

/** Longer than this nobody waits for what they have not come for. */
const PATIENCE_MS = 500;

/**
 * Whether to go on waiting for something that is missing, so that it comes together with what it would push away later.
 */
export const useIsAwaited = (isMissing: boolean, patience = PATIENCE_MS): boolean => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isMissing) {
      return undefined;
    }
    const limit = setTimeout(() => setIsOverdue(true), patience);
    return () => {
      clearTimeout(limit);
      setIsOverdue(false);
    };
  }, [isMissing, patience]);
  return isMissing && !isOverdue;
};
