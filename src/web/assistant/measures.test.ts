import { keyboardOffset } from './keyboardOffset';
import { getAnimationDurationForDistance, startOffset } from './panel/panelMotion';

const android = (version: number) => ({ os: 'android', version });
const ios = { os: 'ios', version: 26 };

test.each([
  ['panel', android(34), { top: 30, bottom: 24 }, 34],
  ['panel', android(35), { top: 30, bottom: 24 }, 24],
  ['panel', ios, { top: 47, bottom: 34 }, 50],
  ['panel', ios, { top: 20, bottom: 0 }, 20],
  ['whole screen', ios, { top: 47, bottom: 34 }, -34],
  ['whole screen', android(35), { top: 30, bottom: 0 }, 0],
])('in the %s, on %j with edges of %j, the keyboard takes %d more', (place, system, insets, expected) =>
  // The tests run as on an iPhone, whose tab bar is six points lower than Android's.
  expect(keyboardOffset({ fromNavBar: place === 'panel', insets, system })).toBe(expected),
);

test.each([
  [500, 540, 340],
  [750, 810, 368],
  [900, 972, 442],
  [1300, 1404, 600],
])('a panel %d high begins at %d and rises in %d ms', (height, start, duration) => {
  expect(startOffset(height)).toBe(start);
  expect(getAnimationDurationForDistance(start)).toBe(duration);
});
