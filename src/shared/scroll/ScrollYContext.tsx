import { createContext, useCallback, useContext, useState, type ReactNode } from 'react';
import { ScrollY } from './ScrollY';
import { useShowForKeyboard } from './useShowForKeyboard';

/** Made when first used: the animation kit would weigh on the start. */
const lazyScrollY = () => {
  let scrollY: ScrollY | undefined;
  return () => (scrollY ??= new ScrollY());
};

const ScrollYContext = createContext(lazyScrollY());

/** One for the whole application: its lists and the headers above them move together. */
export const ScrollYProvider = ({ children }: { children: ReactNode }) => {
  const [getScrollY] = useState(lazyScrollY);
  useShowForKeyboard(useCallback(() => getScrollY().resetY(), [getScrollY]));
  return <ScrollYContext.Provider value={getScrollY}>{children}</ScrollYContext.Provider>;
};

export const useScrollY = (): ScrollY => useContext(ScrollYContext)();
