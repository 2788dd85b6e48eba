import { createContext, useCallback, useContext, useState, type ReactNode } from 'react';
import { ScrollY } from './ScrollY';
import { useShowForKeyboard } from './useShowForKeyboard';

/**
 * Returns a function that creates the `ScrollY` on its first call. Creating it earlier would load the
 * animation library at the start.
 */
const lazyScrollY = () => {
  let scrollY: ScrollY | undefined;
  return () => (scrollY ??= new ScrollY());
};

const ScrollYContext = createContext(lazyScrollY());

/**
 * Provides one `ScrollY` for the whole application, so that lists and the headers above them move together.
 */
export const ScrollYProvider = ({ children }: { children: ReactNode }) => {
  const [getScrollY] = useState(lazyScrollY);
  useShowForKeyboard(useCallback(() => getScrollY().resetY(), [getScrollY]));
  return <ScrollYContext.Provider value={getScrollY}>{children}</ScrollYContext.Provider>;
};

export const useScrollY = (): ScrollY => useContext(ScrollYContext)();
