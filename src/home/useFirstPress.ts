import { useRef } from 'react';

/**
 * Returns a function that runs an action, but does nothing for `pause` milliseconds after the last one. The
 * second half of a double press could hit something else.
 */
export const useFirstPress = (pause: number) => {
  const actedAt = useRef(0);
  return (act: () => void): void => {
    if (Date.now() - actedAt.current >= pause) {
      actedAt.current = Date.now();
      act();
    }
  };
};
