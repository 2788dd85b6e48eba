import { createContext, useContext, useState, type ReactNode } from 'react';
import { Animated, Platform } from 'react-native';

const GLIDE_MS = 250;

/** How far the headers are hidden that make room for a scrolling list. */
class ScrollY {
  readonly translationY = new Animated.Value(0);
  /** The same, or where a movement under way will end. */
  hidden = 0;

  resetY = (): void => this.moveTo(0);

  moveTo(hidden: number): void {
    this.hidden = hidden;
    this.translationY.setValue(hidden);
  }

  glideTo(hidden: number): void {
    this.hidden = hidden;
    Animated.timing(this.translationY, {
      toValue: hidden,
      duration: GLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }
}

const ScrollYContext = createContext(new ScrollY());

/** One for the whole application: its lists and the headers above them move together. */
export const ScrollYProvider = ({ children }: { children: ReactNode }) => {
  const [scrollY] = useState(() => new ScrollY());
  return <ScrollYContext.Provider value={scrollY}>{children}</ScrollYContext.Provider>;
};

export const useScrollY = (): ScrollY => useContext(ScrollYContext);
