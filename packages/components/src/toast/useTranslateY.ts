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

/** The toast on screen, and those that wait for it to go: over one another, neither could be read. */
const line: { start: () => void }[] = [];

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
  const leave = useRef<() => void>(null);

  const run = useEffectEvent(() => {
    if (leave.current) {
      return;
    }
    const cycle = Animated.sequence([
      moveTo(offset, isVisible ? -toValue : defaultPosition, duration),
      Animated.delay(HOLD),
      moveTo(offset, defaultPosition, duration),
    ]);
    // Nobody reads a hidden toast: it takes no turn.
    const play = isVisible ? joinLine : playAside;
    leave.current = play(cycle, () => {
      leave.current = null;
      onEnd?.();
    });
  });

  useEffect(() => run(), [isVisible, toValue, defaultPosition]);
  useEffect(
    () => () => {
      leave.current?.();
      leave.current = null;
    },
    [],
  );

  return offset;
};

const playAside: typeof joinLine = (cycle, onPlayed) => {
  cycle.start(({ finished }) => finished && onPlayed());
  return () => cycle.stop();
};

/** Plays the cycle when its turn comes; the result takes it out of the line, or off the screen. */
const joinLine = (cycle: Animated.CompositeAnimation, onPlayed: () => void) => {
  const leave = () => {
    const place = line.indexOf(turn);
    if (place < 0) {
      return;
    }
    line.splice(place, 1);
    cycle.stop();
    if (place === 0) {
      line[0]?.start();
    }
  };
  const turn = {
    start: () =>
      cycle.start(({ finished }) => {
        leave();
        if (finished) {
          onPlayed();
        }
      }),
  };
  line.push(turn);
  if (line.length === 1) {
    turn.start();
  }
  return leave;
};
