import { tuple } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import { hideItemLayoutAnimation } from '@/shared/motion/hideItemLayoutAnimation';

const MOVING_MS = 400;

/**
 * Returns `[isMoving, start]`. `start` is called when a card disappears, and `isMoving` is true until the
 * others have moved. Presses are ignored until then, because the second half of a double press would hit the
 * next card.
 */
export const useMovingRow = () => {
  const [isMoving, setIsMoving] = useState(false);
  useEffect(() => {
    if (!isMoving) {
      return undefined;
    }
    const end = setTimeout(() => {
      hideItemLayoutAnimation();
      setIsMoving(false);
    }, MOVING_MS);
    return () => clearTimeout(end);
  }, [isMoving]);
  const start = () => {
    hideItemLayoutAnimation();
    setIsMoving(true);
  };
  return tuple(isMoving, start);
};

/**
 * Returns `isWaiting`, but stays true for one more render when the wait ends. The widgets below then glide to
 * their final place.
 */
export const useGlidingEnd = (isWaiting: boolean): boolean => {
  const [wasWaiting, setWasWaiting] = useState(isWaiting);
  useEffect(() => {
    if (!isWaiting) {
      hideItemLayoutAnimation();
    }
    setWasWaiting(isWaiting);
  }, [isWaiting]);
  return isWaiting || wasWaiting;
};

/** Milliseconds after which the customer may already be reading the row. */
const LATE_MS = 500;

/** True once the alerts have been there for a while. The change itself doesn't render anything again. */
export const useIsLate = (areAlertesThere: boolean): boolean => {
  const isLate = useRef(false);
  useEffect(() => {
    if (!areAlertesThere) {
      return undefined;
    }
    const wait = setTimeout(() => {
      isLate.current = true;
    }, LATE_MS);
    return () => {
      clearTimeout(wait);
      isLate.current = false;
    };
  }, [areAlertesThere]);
  return isLate.current;
};
