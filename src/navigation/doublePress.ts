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
