/*
 * Checks the arithmetic that places the keyboard and times the panel, without rendering.
 */
import { keyboardOffset } from './keyboardOffset';
import { getAnimationDurationForDistance, startOffset } from './panel/panelMotion';

// `toBe` tells 0 from -0: `0 - bottom` gives the 0 of the last row, where `-bottom` would give -0.
test.each([
  ['panel', { top: 47, bottom: 34 }, 50],
  ['panel', { top: 20, bottom: 0 }, 20],
  ['whole screen', { top: 47, bottom: 34 }, -34],
  ['whole screen', { top: 20, bottom: 0 }, 0],
])("in the %s, with edges of %j, an iPhone's keyboard takes %d more", (place, insets, expected) =>
  expect(keyboardOffset({ fromNavBar: place === 'panel', insets })).toBe(expected),
);

// 540 / 2.2 is about 245 ms, raised to 340.
test.each([
  [500, 540, 340],
  [750, 810, 368],
  [900, 972, 442],
  [1300, 1404, 600],
])('a panel %d high begins at %d and rises in %d ms', (height, start, duration) => {
  expect(startOffset(height)).toBe(start);
  expect(getAnimationDurationForDistance(start)).toBe(duration);
});
