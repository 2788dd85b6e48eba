import { useEffect, useRef, useState } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

/** Milliseconds within which a second end shows that a page is too heavy for the phone. */
const HEAVY_MS = 60_000;

/**
 * Returns `[page, revive, noteEnd]`. A phone that is short of memory ends pages, mostly in the background, and
 * leaves an empty view. `revive` changes the number `page.life` as soon as the customer can see the page, so
 * that it opens again.
 *
 * Call `noteEnd` when the phone has ended the page. If this happens again and again while the customer looks at
 * the page, it runs `giveUp`, and `page.isGivenUp` is true until the next `revive`. Without `giveUp`, the page
 * always opens again.
 */
export const usePageLife = (giveUp?: () => void) => {
  const [page, setPage] = useState({ life: 0, isGivenUp: false });
  const lastEnd = useRef(-Infinity);
  const waiting = useRef<NativeEventSubscription>(undefined);
  useEffect(() => () => waiting.current?.remove(), []);

  const begin = () => setPage({ life: page.life + 1, isGivenUp: false });

  const revive = () => {
    waiting.current?.remove();
    if (AppState.currentState === 'active') {
      begin();
      return;
    }
    waiting.current = AppState.addEventListener('change', (state) => {
      if (state === 'active') {
        waiting.current?.remove();
        waiting.current = undefined;
        begin();
      }
    });
  };

  const noteEnd = () => {
    const isSeen = AppState.currentState === 'active';
    const isHeavy = isSeen && Date.now() - lastEnd.current < HEAVY_MS;
    lastEnd.current = isSeen ? Date.now() : lastEnd.current;
    if (isHeavy && giveUp) {
      setPage({ ...page, isGivenUp: true });
      giveUp();
    } else {
      revive();
    }
  };
  return [page, revive, noteEnd] as const;
};
