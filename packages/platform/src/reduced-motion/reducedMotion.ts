import { AccessibilityInfo } from 'react-native';
import { followedValue } from '../followedValue';

const isAsked = followedValue(false);

void AccessibilityInfo.isReduceMotionEnabled().then(isAsked.set);
AccessibilityInfo.addEventListener('reduceMotionChanged', isAsked.set);

/** Setting of the system that asks for as little motion as possible. */
export const reducedMotion = { isAsked: isAsked.get, follow: isAsked.follow };
