import { AccessibilityInfo, Animated, Easing, Platform } from 'react-native';

let isMotionReduced = false;

void AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
  isMotionReduced = isReduced;
});
AccessibilityInfo.addEventListener('reduceMotionChanged', (isReduced) => {
  isMotionReduced = isReduced;
});

/** A move off the script thread; at once when the customer wants no motion. */
export const moveTo = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration: isMotionReduced ? 0 : duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: Platform.OS !== 'web',
  });
