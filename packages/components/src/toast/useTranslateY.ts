import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { moveTo } from '../modal/motion';

export type ToastMove = {
  isVisible?: boolean;
  /** Distance between the shown toast and the bottom edge. */
  toValue?: number;
  /**
   * Distance below the bottom edge where the toast starts and ends. Pass a positive number to hide it there.
   * The default leaves it above the edge.
   */
  defaultPosition?: number;
  duration?: number;
  onEnd?: () => void;
};

const HOLD = 2000;

/**
 * Toast on screen, and those that wait for it to disappear. If they covered each other, none would be
 * readable.
 */
const line: { start: () => void }[] = [];

/**
 * Returns the vertical offset of a toast, which slides in, pauses and slides out. A change in the meantime
 * isn't repeated afterwards: a customer who saves twice in a row sees one confirmation.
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
    // A hidden toast doesn't wait for its turn, because nobody reads it.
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

/**
 * Plays the animation when its turn comes. Returns a function that stops it, or removes it from those that
 * wait.
 */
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
