import { useEffect, useRef, useState } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

/**
 * Returns `[life, revive]`. A phone that is short of memory ends pages, mostly in the background, and leaves
 * an empty view. `revive` changes the number `life` as soon as the customer can see the page, so that it
 * opens again.
 */
export const usePageLife = () => {
  const [life, setLife] = useState(0);
  const waiting = useRef<NativeEventSubscription>(undefined);
  useEffect(() => () => waiting.current?.remove(), []);

  const revive = () => {
    waiting.current?.remove();
    if (AppState.currentState === 'active') {
      setLife(life + 1);
      return;
    }
    waiting.current = AppState.addEventListener('change', (state) => {
      if (state === 'active') {
        waiting.current?.remove();
        waiting.current = undefined;
        setLife(life + 1);
      }
    });
  };
  return [life, revive] as const;
};
