/*
 * Checks the pure scroll rules without a list, by running offsets through `followScroll` and
 * asking `restingPlace` for single positions.
 */
import { followScroll, restingPlace, type ScrollState } from './scrollRules';

const HEIGHT = 76;

const scroll = (...offsets: number[]) =>
  offsets.reduce<ScrollState>((state, offset) => followScroll(state, offset, HEIGHT), {
    hidden: 0,
    offset: 0,
    moved: 0,
    direction: 'none',
  });

// From 500 to 480 the hidden distance goes from 76 to 56. In the last row, steps of -7 and -1
// would add up to the threshold of 8 if `moved` weren't cleared near the top.
test.each<[string, number[], Partial<ScrollState>]>([
  ['a small movement sets no direction', [5], { hidden: 5, direction: 'none' }],
  ['small movements add up to a direction', [5, 9], { hidden: 9, direction: 'down' }],
  ['the header hides no further than its height', [200], { hidden: HEIGHT, direction: 'down' }],
  ['scrolling up shows the header, even far below the top', [500, 480], { hidden: 56, direction: 'up' }],
  ['an event at offset 0 changes nothing', [50, 0], { hidden: 50, offset: 50 }],
  ['a negative offset counts as the top', [30, -40], { hidden: 0, offset: 0 }],
  ['the last points before the top don’t count as up', [9, 2, 1], { direction: 'down', moved: 0 }],
])('%s', (_, offsets, expected) => {
  expect(scroll(...offsets)).toMatchObject(expected);
});

// The limits for 76 are 76 / 4 = 19 hidden and an offset of 76 - 10 = 66.
test.each([
  [18, 400, 0],
  [19, 65, 0],
  [19, 66, undefined],
  [76, 76, undefined],
  [19, 77, HEIGHT],
])('a header hidden by %d over a list at %d comes to rest at %s', (hidden, offset, place) => {
  expect(restingPlace(hidden, offset, HEIGHT)).toBe(place);
});
