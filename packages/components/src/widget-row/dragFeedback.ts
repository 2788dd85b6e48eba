import { reducedMotion } from '@zq/platform';
import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** Rests at `fromValue`, and moves to `toValue` while the row is dragged. */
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
