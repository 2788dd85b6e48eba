import { useEffect, useState } from 'react';

/** Whether the customer has seen a frame since something was there to draw. */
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
