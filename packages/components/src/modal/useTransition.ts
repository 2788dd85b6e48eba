import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { moveTo } from './motion';

type Transition = { duration: number; onStart?: () => void; onEnd?: () => void };

/**
 * Returns an animated value that moves to 1 when `isOn` becomes true, and back to 0 when it becomes false.
 */
export const useTransition = (isOn: boolean, transition: Transition) => {
  const [value] = useState(() => new Animated.Value(0));

  const start = useEffectEvent(() => {
    transition.onStart?.();
    return moveTo(value, isOn ? 1 : 0, transition.duration);
  });
  const end = useEffectEvent(() => transition.onEnd?.());

  useEffect(() => {
    const animation = start();
    animation.start(({ finished }) => finished && end());
    return () => animation.stop();
  }, [isOn]);

  return value;
};
