import { findRoom } from './findRoom';

type Box = NonNullable<Parameters<typeof findRoom>[0]>;

/**
 * Creates a title with the boxes around it, from the inside out. Each is given as its left edge and its
 * width.
 */
const boxes = ([[left, width], ...around]: [number, number][]): Box => ({
  getBoundingClientRect: () => ({ left, width }) as DOMRect,
  parentElement: around.length > 0 ? boxes(around) : null,
});

test.each<[string, [number, number][], boolean, number]>([
  [
    'a page with margins',
    [
      [16, 300],
      [0, 390],
    ],
    false,
    358,
  ],
  // A widget's title has such a box, because its menu is beside it. If this box counted, the bar would have
  // to end with the text.
  [
    'a box that hugs the title',
    [
      [16, 82],
      [16, 82],
      [16, 358],
      [0, 390],
    ],
    false,
    358,
  ],
  [
    'a page, centred',
    [
      [100, 190],
      [0, 390],
    ],
    true,
    290,
  ],
  ['nothing', [[0, 100]], false, Infinity],
])('returns the room for a title in %s', (_, around, isCentered, room) => {
  expect(findRoom(boxes(around), isCentered)).toBe(room);
});
