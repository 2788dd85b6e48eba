import { reducedMotion } from '@zq/platform';
import { Animated, Easing, Platform } from 'react-native';

/** A move off the script thread; at once when the customer wants no motion. */
export const moveTo = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration: reducedMotion.isAsked() ? 0 : duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: Platform.OS !== 'web',
  });
