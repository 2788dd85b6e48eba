import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { moveTo } from '../modal/motion';

export type ToastMove = {
  isVisible?: boolean;
  /** How far above its resting place the toast is shown. */
  toValue?: number;
  /** Where it rests, below the bottom edge. */
  defaultPosition?: number;
  duration?: number;
  onEnd?: () => void;
};

const HOLD = 2000;

/**
 * The way of a toast: in, a pause, out. A change during a cycle is not made up for afterwards: a customer who
 * saves twice in a row reads one confirmation.
 */
export const useTranslateY = ({
  isVisible = false,
  toValue = 0,
  defaultPosition = -70,
  duration = 400,
  onEnd,
}: ToastMove) => {
  const [offset] = useState(() => new Animated.Value(defaultPosition));
  const cycle = useRef<Animated.CompositeAnimation>(null);

  const run = useEffectEvent(() => {
    if (cycle.current) {
      return;
    }
    cycle.current = Animated.sequence([
      moveTo(offset, isVisible ? -toValue : defaultPosition, duration),
      Animated.delay(HOLD),
      moveTo(offset, defaultPosition, duration),
    ]);
    cycle.current.start(({ finished }) => {
      cycle.current = null;
      if (finished) {
        onEnd?.();
      }
    });
  });

  useEffect(() => run(), [isVisible, toValue, defaultPosition]);
  useEffect(() => () => cycle.current?.stop(), []);

  return offset;
};
