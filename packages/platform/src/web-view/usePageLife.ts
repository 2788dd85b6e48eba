import { useEffect, useRef, useState } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

/**
 * A phone short of memory ends pages, most readily in the background, and leaves an empty view in their place. Gives
 * which life of the page this is, and what begins the next one once the customer can see it.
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
