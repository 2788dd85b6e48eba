import { useStackHeaderHeights } from '@zq/components';
import { useFade, useSlide } from '@/shared/scroll/hidingStyles';
import { TOP_TABBAR_OPERATIONS } from './measures';

/** The header fades and slides out of sight as the list scrolls down, and the tab bar follows it. */
export const useScrollAnimationOperationsStyle = () => {
  const { headerBarHeight } = useStackHeaderHeights();
  return {
    animatedStylesOpacity: useFade(),
    animatedHeaderOperations: useSlide(headerBarHeight),
    animatedTopTabBarOperations: useSlide(TOP_TABBAR_OPERATIONS + headerBarHeight),
  };
};
