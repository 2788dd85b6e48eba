import { useLatest } from '@zq/platform';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * Returns a ref for the rows, and keeps a browser from scrolling while one is dragged. The listener always
 * exists, because a browser ignores one that is added after the first touch.
 */
export const useStillPage = (isHeld: boolean) => {
  const rows = useRef<View>(null);
  const latest = useLatest(isHeld);

  useEffect(() => {
    const element = rows.current as unknown as HTMLElement;
    const keepStill = (event: TouchEvent) => {
      if (latest.current) {
        event.preventDefault();
      }
    };
    element.addEventListener('touchmove', keepStill, { passive: false });
    return () => element.removeEventListener('touchmove', keepStill);
  }, [latest]);
  return rows;
};
