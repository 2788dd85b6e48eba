/*
 * Defines the animated placeholder for the titles in a card's page header.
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
