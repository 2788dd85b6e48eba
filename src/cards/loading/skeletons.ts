/*
 * Builds the grey shapes shown while cards load.
 */
import { createSkeletonAnimation } from '@zq/components';

export const PriTitlesAnimation = createSkeletonAnimation({
  name: 'pri-titles',
  width: 160,
  height: 74,
  bars: [
    [140, 16, 10, 0],
    [160, 14, 0, 31],
    [120, 12, 20, 62],
  ],
});

/**
 * Four rows of four bars, 89 apart: the last number of the first bar goes 30, 119, 208, 297 for
 * rows 0 to 3.
 */
export const AllMesCartesAnimation = createSkeletonAnimation({
  name: 'all-mes-cartes',
  width: 401,
  height: 448,
  bars: [0, 1, 2, 3].flatMap((row) => [
    [50, 30, 41, 30 + row * 89] as const,
    [130, 12, 107, 30 + row * 89] as const,
    [56, 12, 107, 50 + row * 89] as const,
    [65, 17, 295, 37 + row * 89] as const,
  ]),
});
