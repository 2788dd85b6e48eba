import { useState } from 'react';

/** When the latest press came, double ones by their first half, on whatever screen. */
let latest = 0;

/**
 * Tells whether a press is the second half of a double one that began on another screen. It was meant for the button
 * there, and must not reach what has taken that button's place.
 */
export const useStrayPress = () => useState(followPresses)[0];

const followPresses = () => {
  let latestHere = 0;
  return (at: number, isSecondHalf: boolean): boolean => {
    if (!isSecondHalf) {
      latestHere = at;
      latest = at;
    }
    return latestHere !== latest;
  };
};

type Touch = { timestamp: number; pageX: number; pageY: number };

const DOUBLE_TOUCH_MS = 300;
const FINGER_WIDTH = 40;

let firstTouch: Touch = { timestamp: 0, pageX: 0, pageY: 0 };

/** Screens lie in each other, so one touch is asked about several times. */
export const isSecondTouch = ({ timestamp, pageX, pageY }: Touch): boolean => {
  const elapsed = timestamp - firstTouch.timestamp;
  const distance = Math.hypot(pageX - firstTouch.pageX, pageY - firstTouch.pageY);
  const isSecond = elapsed > 0 && elapsed < DOUBLE_TOUCH_MS && distance < FINGER_WIDTH;
  if (!isSecond) {
    firstTouch = { timestamp, pageX, pageY };
  }
  return isSecond;
};
