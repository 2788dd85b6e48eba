import { useStackHeaderHeights } from '@zq/components';
import { useMemo } from 'react';
import { useScrollY } from '@/scroll/ScrollYContext';
import { TOP_TABBAR_OPERATIONS } from './measures';

/** The header fades and slides out of sight as the list scrolls down, and the tab bar follows it. */
export const useScrollAnimationOperationsStyle = () => {
  const { translationY } = useScrollY();
  const { headerBarHeight } = useStackHeaderHeights();
  return useMemo(() => {
    const follow = (distance: number, outputRange: [number, number]) =>
      translationY.interpolate({ inputRange: [0, distance], outputRange, extrapolate: 'clamp' });
    const slideOut = (height: number) => ({ transform: [{ translateY: follow(height, [0, -height]) }] });
    return {
      animatedStylesOpacity: { opacity: follow(20, [1, 0]) },
      animatedHeaderOperations: slideOut(headerBarHeight),
      animatedTopTabBarOperations: slideOut(TOP_TABBAR_OPERATIONS + headerBarHeight),
    };
  }, [translationY, headerBarHeight]);
};
