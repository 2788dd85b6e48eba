import { useFade, useSlide } from '@/shared/scroll/hidingStyles';
import { ICON_BAR_HEIGHT, NAVBAR_HEIGHT } from './measures';

/**
 * Returns the styles of the header's two rows. While the page scrolls, the icons fade out and both rows move
 * up, so that the tabs take the place of the icons.
 */
export const useScrollAnimationHomeStyle = () => {
  const shift = useSlide(ICON_BAR_HEIGHT + NAVBAR_HEIGHT, ICON_BAR_HEIGHT);
  return {
    animatedStylesOpacity: useFade(),
    animatedTopIconsStyle: shift,
    animatedTopNavBarStyle: shift,
  };
};
