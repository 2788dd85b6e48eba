/*
 * Builds four skeleton animations as the module loads, each from a name, a size and a list of bars
 * that fit inside that size.
 */
import { createSkeletonAnimation } from '../skeleton/createSkeletonAnimation';

export const CardSkeletonAnimation = createSkeletonAnimation({
  name: 'pri-card-detail',
  width: 233,
  height: 146,
  bars: [
    [38, 30, 12, 59],
    [114, 15, 12, 115],
    [52, 22, 169, 108],
  ],
});

export const OutstandingSkeletonAnimation = createSkeletonAnimation({
  name: 'pri-card-encours',
  width: 343,
  height: 61,
  bars: [
    [38, 25, 12, 18],
    [100, 13, 58, 14],
    [152, 13, 58, 34],
    [80, 13, 247, 24],
  ],
});

/** Placeholder for a single line of text. */
export const LinkSkeletonAnimation = createSkeletonAnimation({
  name: 'pri-title+moving-line',
  width: 164,
  height: 16,
  bars: [[164, 16, 0, 0]],
});

/**
 * Read as width, height, left and top, the bars reach the edges exactly: the second ends at 261 +
 * 80 = 341, the last at 57 + 18 = 75.
 */
export const ContentSkeletonAnimation = createSkeletonAnimation({
  name: 'pri-content-details',
  width: 341,
  height: 75,
  bars: [
    [164, 16, 0, 0],
    [80, 16, 261, 0],
    [194, 12, 0, 20],
    [166, 18, 0, 57],
  ],
});
