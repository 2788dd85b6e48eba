import { useEffect, useState } from 'react';

/** True once a frame has been drawn after `isThere` became true. */
export const useIsDrawn = (isThere = true): boolean => {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    if (!isThere) {
      return undefined;
    }
    const frame = requestAnimationFrame(() => setIsDrawn(true));
    return () => cancelAnimationFrame(frame);
  }, [isThere]);
  return isDrawn;
};
