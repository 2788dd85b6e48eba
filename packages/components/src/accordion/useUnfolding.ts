import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { SPRING } from './spring';

export const UnfoldingView = Animated.View;

/** Returns animated styles for a chevron that turns and a body that unfolds. They run on the UI thread. */
export const useUnfolding = (isOpen: boolean) => {
  const progress = useSharedValue(isOpen ? 1 : 0);
  const height = useSharedValue(0);

  useEffect(() => {
    progress.set(isOpen ? withSpring(1, SPRING) : withTiming(0));
  }, [isOpen, progress]);

  const chevron = useAnimatedStyle(() => ({
    transform: [{ rotate: `${progress.get() * Math.PI}rad` }],
  }));
  const body = useAnimatedStyle(() => ({
    height: progress.get() * height.get(),
    opacity: progress.get() === 0 ? 0 : 1,
  }));
  return { chevron, body, content: undefined, measure: (ownHeight: number) => height.set(ownHeight) };
};
