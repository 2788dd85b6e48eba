import type { ComponentType } from 'react';
import Animated from 'react-native-reanimated';

/** Returns a version of the list whose scroll events can be handled without the JavaScript thread. */
export const followed = <List extends object>(list: List): List =>
  Animated.createAnimatedComponent(list as ComponentType) as unknown as List;
