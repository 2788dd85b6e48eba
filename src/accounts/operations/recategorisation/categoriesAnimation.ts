/*
 * Builds a Lottie animation in code: six grey, red and white rows that brighten in turn. `tile`
 * makes one layer per row from the small shape helpers, and `passingLight` shifts its opacity in
 * time.
 */
import type { AnimationDocument } from '@zq/platform';

const WIDTH = 393;
const HEIGHT = 493;
const ROWS = 6;
const ROW_HEIGHT = 72;
/**
 * At 60 frames per second, one loop lasts 2.5 seconds.
 */
const FRAMES = 150;

/** Returns a row that looks like a category. The rows light up one after the other. */
const tile = (place: number) => {
  // Row 0 starts at 24 with its middle at 52. Row 5 starts at 384 and its box ends at 440, within
  // the height of 493.
  const top = 24 + place * ROW_HEIGHT;
  const middle = top + 28;
  return {
    ty: 4,
    ind: ROWS - place,
    ip: 0,
    op: FRAMES,
    st: 0,
    ks: { ...still, o: passingLight(12 + place * 15) },
    shapes: [
      group([rectangle(112 + place * 14, 12, 62, middle, 4)], GREY),
      group([{ ty: 'el', s: fixed([24, 24]), p: fixed([42, middle]) }], RED),
      group([rectangle(WIDTH - 32, 56, 16, middle, 8)], WHITE),
    ],
  };
};

const fixed = (value: number | number[]) => ({ a: 0, k: value });
const still = { a: fixed([0, 0]), p: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0) };

const GREY = [0.9, 0.9, 0.93, 1];
const RED = [0.97, 0.85, 0.87, 1];
const WHITE = [1, 1, 1, 1];

/**
 * Lottie places a rectangle by its centre: a left edge of 62 and a width of 112 give x = 118.
 */
const rectangle = (width: number, height: number, left: number, middle: number, radius: number) => ({
  ty: 'rc',
  s: fixed([width, height]),
  p: fixed([left + width / 2, middle]),
  r: fixed(radius),
});

const group = (shapes: object[], color: number[]) => ({
  ty: 'gr',
  it: [...shapes, { ty: 'fl', c: fixed(color), o: fixed(100), r: 1 }, { ty: 'tr', ...still, o: fixed(100) }],
});

const eased = { i: { x: [0.667], y: [1] }, o: { x: [0.333], y: [0] } };

/**
 * Row 0 starts at frame 12, is fully opaque at 32 and back at 45 percent at 62. Row 5 starts at 87
 * and ends at 137, before the loop restarts at 150.
 */
const passingLight = (start: number) => ({
  a: 1,
  k: [
    { t: 0, s: [45], ...eased },
    { t: start, s: [45], ...eased },
    { t: start + 20, s: [100], ...eased },
    { t: start + 50, s: [45] },
  ],
});

/**
 * `tile` runs as the module loads, so this must stay below the constants that it reads.
 */
export const categoriesAnimation: AnimationDocument = {
  v: '5.5.7',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  layers: Array.from({ length: ROWS }, (_, place) => tile(place)),
};
