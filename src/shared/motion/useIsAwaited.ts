import { useEffect, useState } from 'react';

/** Milliseconds after which the rest of the page stops waiting for the missing part. */
const PATIENCE_MS = 500;

/**
 * True while something is missing and still worth waiting for. It then appears together with the content that
 * it would otherwise push down later.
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
