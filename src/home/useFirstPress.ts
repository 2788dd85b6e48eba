import { useRef } from 'react';

/** Gives what acts on a press, but not on the second half of a double one, which may have something else under it. */
export const useFirstPress = (pause: number) => {
  const actedAt = useRef(0);
  return (act: () => void): void => {
    if (Date.now() - actedAt.current >= pause) {
      actedAt.current = Date.now();
      act();
    }
  };
};
