import { useMemo } from 'react';
import { useScrollY } from '@/scroll/ScrollYContext';
import { ICON_BAR_HEIGHT, NAVBAR_HEIGHT } from './measures';

/** The icon bar fades out while both rows move up by its height, so that the tab bar takes its place. */
export const useScrollAnimationHomeStyle = () => {
  const { translationY } = useScrollY();
  return useMemo(() => {
    const translateY = translationY.interpolate({
      inputRange: [0, ICON_BAR_HEIGHT + NAVBAR_HEIGHT],
      outputRange: [0, -ICON_BAR_HEIGHT],
      extrapolate: 'clamp',
    });
    const opacity = translationY.interpolate({
      inputRange: [0, 20],
      outputRange: [1, 0],
      extrapolate: 'clamp',
    });
    const shift = { transform: [{ translateY }] };
    return {
      animatedStylesOpacity: { opacity },
      animatedTopIconsStyle: shift,
      animatedTopNavBarStyle: shift,
    };
  }, [translationY]);
};
