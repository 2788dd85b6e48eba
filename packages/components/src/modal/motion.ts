import { reducedMotion } from '@zq/platform';
import { Animated, Easing, Platform } from 'react-native';

/** Returns an animation that runs natively on phones. It ends at once if the customer prefers no motion. */
export const moveTo = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration: reducedMotion.isAsked() ? 0 : duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: Platform.OS !== 'web',
  });
