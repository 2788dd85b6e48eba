import type { ComponentType } from 'react';
import Animated from 'react-native-reanimated';

/** The same list, which also tells of its scrolling where the script thread has no part. */
export const followed = <List extends object>(list: List): List =>
  Animated.createAnimatedComponent(list as ComponentType) as unknown as List;
