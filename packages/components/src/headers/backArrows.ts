import { useEffect, useRef, type RefObject } from 'react';
import type { View } from 'react-native';

const arrows = new Set<RefObject<View | null>>();

/** Returns the ref for a back arrow, so that `isBackArrow` knows it. */
export const useBackArrow = (): RefObject<View | null> => {
  const arrow = useRef<View>(null);
  useEffect(() => {
    arrows.add(arrow);
    return () => void arrows.delete(arrow);
  }, []);
  return arrow;
};

/**
 * True if a component, or in a browser an element, is a back arrow or lies within one. On a phone, the part
 * under a finger is null where React Native hasn't drawn anything.
 */
export const isBackArrow = (part: object | null): boolean =>
  part !== null &&
  Array.from(arrows).some(({ current }) => current === part || current?.contains(part as View));
