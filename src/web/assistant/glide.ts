import { reducedMotion } from '@zq/platform';
import { Animated, Platform, type EasingFunction } from 'react-native';

/**
 * Moves a value, without animation if the system asks for less motion. `onArrival` runs unless a newer
 * movement interrupts this one.
 */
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
