import { tuple } from '@zq/core';
import { useEffect, useRef, useState } from 'react';
import { hideItemLayoutAnimation } from '@/shared/motion/hideItemLayoutAnimation';

const MOVING_MS = 400;

/**
 * Whether a card is leaving, and what says that one does. Something else then slides under the finger, for which the
 * second half of a double press was not meant.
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

/** Ends a wait a moment later, so that the widgets below glide to where they will stay. */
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

/** From then on somebody may be reading the row. */
const LATE_MS = 500;

/** Whether the alerts have been there for a while. Nothing is drawn anew when that comes true. */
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
