import { reducedMotion } from '@zq/platform';
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/**
 * Returns an animated value that moves from `fromValue` to `toValue` while the row is dragged, and back
 * afterwards.
 */
export const useOpacity = (isActive: boolean, fromValue: number, toValue: number): Animated.Value => {
  const [value] = useState(() => new Animated.Value(fromValue));
  useEffect(() => {
    Animated.timing(value, {
      toValue: isActive ? toValue : fromValue,
      duration: reducedMotion.isAsked() ? 0 : 300,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [value, isActive, fromValue, toValue]);
  return value;
};

export const useScale = (...dragging: Parameters<typeof useOpacity>) => [{ scale: useOpacity(...dragging) }];
