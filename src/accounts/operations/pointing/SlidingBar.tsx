import { reducedMotion } from '@zq/platform';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** Distance by which a hidden bar is moved down, out of sight. */
const AWAY = 200;

const ARRIVAL = { toValue: 0, duration: 400, easing: Easing.inOut(Easing.back(1)) };
const DEPARTURE = { toValue: AWAY, duration: 250, easing: Easing.in(Easing.cubic) };

/** Bar that slides up from the lower edge of the screen and back again. A hidden bar takes no space. */
export const SlidingBar = ({ isVisible, children }: { isVisible: boolean; children: ReactNode }) => {
  const [offset] = useState(() => new Animated.Value(AWAY));
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) {
    setIsDrawn(true);
  }

  useEffect(() => {
    const { duration, ...motion } = isVisible ? ARRIVAL : DEPARTURE;
    const slide = Animated.timing(offset, {
      ...motion,
      duration: reducedMotion.isAsked() ? 0 : duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({ finished }) => finished && !isVisible && setIsDrawn(false));
    return () => slide.stop();
  }, [isVisible, offset]);

  return isDrawn && <Animated.View style={{ transform: [{ translateY: offset }] }}>{children}</Animated.View>;
};
