/*
 * Gives views in a browser their sliding and fading styles. Both hooks map the hidden distance
 * through `useFollowing`, so a view follows the animated value without a new render.
 */
import { useMemo } from 'react';
import { FADED_AT } from './scrollRules';
import type { ScrollY } from './ScrollY.web';
import { useScrollY } from './ScrollYContext';

export const useSlide = (distance: number, way = distance) => {
  const translateY = useFollowing(distance, [0, -way]);
  return useMemo(() => ({ transform: [{ translateY }] }), [translateY]);
};

export const useFade = () => {
  const opacity = useFollowing(FADED_AT, [1, 0]);
  return useMemo(() => ({ opacity }), [opacity]);
};

const useFollowing = (distance: number, [from, to]: [number, number]) => {
  const { translationY } = useScrollY() as object as ScrollY;
  // Depends on `from` and `to` singly, because callers pass a new array at each render.
  return useMemo(
    () =>
      translationY.interpolate({ inputRange: [0, distance], outputRange: [from, to], extrapolate: 'clamp' }),
    [translationY, distance, from, to],
  );
};
