import { useStackHeaderHeights } from '@zq/components';
import { useFade, useSlide } from '@/shared/scroll/hidingStyles';
import { TOP_TABBAR_OPERATIONS } from './measures';

/** Returns the styles that hide the header and the tab bar while the list scrolls down. */
export const useScrollAnimationOperationsStyle = () => {
  const { headerBarHeight } = useStackHeaderHeights();
  return {
    animatedStylesOpacity: useFade(),
    animatedHeaderOperations: useSlide(headerBarHeight),
    animatedTopTabBarOperations: useSlide(TOP_TABBAR_OPERATIONS + headerBarHeight),
  };
};
