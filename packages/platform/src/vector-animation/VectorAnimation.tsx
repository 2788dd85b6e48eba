import { useImperativeHandle, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from '../reduced-motion/useReducedMotion';
import { Player } from './Player';
import type { Order, VectorAnimationProps } from './types';

/** Animated drawing, which screen readers ignore. It doesn't move if the system asks for reduced motion. */
export const VectorAnimation = ({
  source,
  isLooping = false,
  autoPlay = false,
  style,
  ref,
}: VectorAnimationProps) => {
  const [wish, setWish] = useState<Order>({ name: autoPlay ? 'play' : 'reset' });
  useImperativeHandle(
    ref,
    () => ({ play: () => setWish({ name: 'play' }), reset: () => setWish({ name: 'reset' }) }),
    [],
  );
  const isMotionReduced = useReducedMotion();
  const still = useMemo(() => stillPicture(isLooping), [isLooping]);

  return (
    <View style={style} aria-hidden importantForAccessibility="no-hide-descendants" pointerEvents="none">
      <Player source={source} isLooping={isLooping} order={isMotionReduced ? still : wish} />
    </View>
  );
};

/**
 * Returns the still picture for reduced motion. Many drawings start empty. Most are complete at the end, a
 * loop is complete halfway.
 */
const stillPicture = (isLooping: boolean): Order => ({ name: 'rest', progress: isLooping ? 0.5 : 1 });
