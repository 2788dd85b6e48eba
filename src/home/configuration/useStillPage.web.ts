import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** A browser would scroll under a finger that has taken a row: it asks at the first touch whether somebody minds. */
export const useStillPage = (isHeld: boolean) => {
  const rows = useRef<View>(null);
  const latest = useRef(isHeld);
  latest.current = isHeld;

  useEffect(() => {
    const element = rows.current as unknown as HTMLElement;
    const keepStill = (event: TouchEvent) => {
      if (latest.current) {
        event.preventDefault();
      }
    };
    element.addEventListener('touchmove', keepStill, { passive: false });
    return () => element.removeEventListener('touchmove', keepStill);
  }, []);
  return rows;
};
