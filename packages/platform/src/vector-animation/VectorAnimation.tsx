import { useImperativeHandle, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useReducedMotion } from '../reduced-motion/useReducedMotion';
import { Player } from './Player';
import type { Order, VectorAnimationProps } from './types';

/** An animated drawing, which screen readers pass over. It stands still when the system asks for less motion. */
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

/** Drawings often begin empty: one that ends tells its story at the end, a loop is in full view halfway. */
const stillPicture = (isLooping: boolean): Order => ({ name: 'rest', progress: isLooping ? 0.5 : 1 });
