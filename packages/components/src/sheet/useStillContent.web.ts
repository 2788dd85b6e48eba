import { useLatest } from '@zq/platform';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * Returns a ref for the content of a sheet. A browser scrolls the content under a finger, unless the first
 * move is cancelled. This cancels the moves that should pull the sheet instead.
 */
export const useStillContent = (isHeld: (isPulledDown: boolean) => boolean) => {
  const content = useRef<View>(null);
  const latest = useLatest(isHeld);

  useEffect(() => {
    const element = content.current as unknown as HTMLElement;
    let start = 0;
    const note = ({ touches }: TouchEvent) => {
      start = touches[0].clientY;
    };
    const keepStill = (event: TouchEvent) => {
      if (event.cancelable && latest.current(event.touches[0].clientY > start)) {
        event.preventDefault();
      }
    };
    element.addEventListener('touchstart', note, { passive: true });
    element.addEventListener('touchmove', keepStill, { passive: false });
    return () => {
      element.removeEventListener('touchstart', note);
      element.removeEventListener('touchmove', keepStill);
    };
  }, [latest]);
  return content;
};
