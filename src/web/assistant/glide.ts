import { reducedMotion } from '@zq/platform';
import { Animated, Platform, type EasingFunction } from 'react-native';

/** Moves a value, at once where less motion is wanted. What follows waits for an end that no newer movement cut off. */
export const glide = (
  value: Animated.Value,
  toValue: number,
  duration: number,
  easing: EasingFunction,
  onArrival?: () => void,
): void =>
  Animated.timing(value, {
    toValue,
    duration: reducedMotion.isAsked() ? 0 : duration,
    easing,
    useNativeDriver: Platform.OS !== 'web',
  }).start(({ finished }) => {
    if (finished) {
      onArrival?.();
    }
  });
