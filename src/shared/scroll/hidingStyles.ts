import { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { FADED_AT } from './scrollRules';
import { useScrollY } from './ScrollYContext';

/** For a `MovingView` that moves up by its own way while the header hides by this distance. */
export const useSlide = (distance: number, way = distance) => {
  const { translationY } = useScrollY();
  return useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(translationY.get(), [0, distance], [0, -way], Extrapolation.CLAMP) },
    ],
  }));
};

/** For a `MovingView` that is gone long before the header has hidden. */
export const useFade = () => {
  const { translationY } = useScrollY();
  return useAnimatedStyle(() => ({
    opacity: interpolate(translationY.get(), [0, FADED_AT], [1, 0], Extrapolation.CLAMP),
  }));
};
