import { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { FADED_AT } from './scrollRules';
import { useScrollY } from './ScrollYContext';

/** Returns the style of a `MovingView` that moves up by `way` while the header hides by `distance`. */
export const useSlide = (distance: number, way = distance) => {
  const { translationY } = useScrollY();
  return useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(translationY.get(), [0, distance], [0, -way], Extrapolation.CLAMP) },
    ],
  }));
};

/**
 * Returns the style of a `MovingView` that fades out while the header hides by its first `FADED_AT` points.
 */
export const useFade = () => {
  const { translationY } = useScrollY();
  return useAnimatedStyle(() => ({
    opacity: interpolate(translationY.get(), [0, FADED_AT], [1, 0], Extrapolation.CLAMP),
  }));
};
