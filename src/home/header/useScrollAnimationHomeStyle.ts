import { useFade, useSlide } from '@/shared/scroll/hidingStyles';
import { ICON_BAR_HEIGHT, NAVBAR_HEIGHT } from './measures';

/** The icon bar fades out while both rows move up by its height, so that the tab bar takes its place. */
export const useScrollAnimationHomeStyle = () => {
  const shift = useSlide(ICON_BAR_HEIGHT + NAVBAR_HEIGHT, ICON_BAR_HEIGHT);
  return {
    animatedStylesOpacity: useFade(),
    animatedTopIconsStyle: shift,
    animatedTopNavBarStyle: shift,
  };
};
