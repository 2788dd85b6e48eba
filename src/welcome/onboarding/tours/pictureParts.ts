/*
 * Provides the drawing kit for the tour pictures. Small helpers return single shapes as a tag with
 * its attributes, larger ones return lists of such shapes, and `picture` joins both kinds into one
 * flat list. Coordinates refer to a view box of 172 by 158. `phone` is built while the module
 * loads, so it has to stay below the helpers and colours it uses.
 */
import { palette, type Picture } from '@zq/components';

type Shape = Picture['shapes'][number];

const { faceMain, faceWhite, grey100, grey450, redZQPrimary, weroYellow } = palette;

/** Colours of the pictures. */
export const ink = {
  dark: faceMain,
  white: faceWhite,
  pale: grey100,
  grey: grey450,
  red: redZQPrimary,
  gold: weroYellow,
};

/** Creates a picture in front of a pale disc. Later parts cover earlier ones. */
export const picture = (...parts: readonly (Shape | readonly Shape[])[]): Picture => ({
  viewBox: '0 0 172 158',
  color: ink.dark,
  shapes: [circle(86, 79, 68, { fill: ink.pale, stroke: 'none' }), ...parts.flatMap(toShapes)],
});

/**
 * A shape starts with its tag, a string, while a list starts with another shape. An empty list has
 * no first item and adds nothing.
 */
const toShapes = (part: Shape | readonly Shape[]): readonly Shape[] =>
  typeof part[0] === 'string' ? [part as Shape] : (part as readonly Shape[]);

/**
 * Attributes that win over a helper's defaults, because the helpers spread them last.
 */
type Look = {
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  strokeDasharray?: string;
  transform?: string;
};

export const circle = (cx: number, cy: number, r: number, look: Look = {}): Shape => [
  'circle',
  { cx, cy, r, fill: ink.white, ...look },
];
/**
 * The radius follows `look`, so a caller that changes only the radius passes an empty object
 * first.
 */
export const box = (x: number, y: number, width: number, height: number, look: Look = {}, rx = 4): Shape => [
  'rect',
  { x, y, width, height, rx, fill: ink.white, ...look },
];
/**
 * Sets a stroke and no fill, the reverse of `area`.
 */
export const line = (d: string, stroke: string = ink.dark, look: Look = {}): Shape => [
  'path',
  { d, stroke, ...look },
];
export const area = (d: string, fill: string = ink.white, look: Look = {}): Shape => [
  'path',
  { d, fill, ...look },
];

/** Phone. Its screen reaches from 56 to 116 across, and from 34 to 130 down. */
export const phone: readonly Shape[] = [box(52, 18, 68, 122, {}, 10), line('M80 26h12')];

/** Returns a bank card, 84 by 54. `x` and `y` are its top left corner. */
export const bankCard = (
  x: number,
  y: number,
  fill: string = ink.white,
  look: Look = {},
): readonly Shape[] => [
  box(x, y, 84, 54, { fill, ...look }, 7),
  box(x + 9, y + 12, 16, 12, { fill: ink.gold, ...look }, 3),
  line(`M${x + 9} ${y + 40}h14m6 0h14m6 0h14`, fill === ink.white ? ink.dark : ink.white, look),
];

/**
 * The point is the centre of the head. The shoulders are 18 wide and end 16 below it.
 */
export const person = (x: number, y: number, fill: string = ink.white): readonly Shape[] => [
  area(`M${x - 9} ${y + 16}c0 -12 18 -12 18 0z`, fill),
  circle(x, y, 5, { fill }),
];

/**
 * The sign is measured in fractions of `r`, so it grows with the coin. With 12, its curve starts 4
 * to the right of the centre and 4 above it.
 */
export const coin = (x: number, y: number, r = 12): readonly Shape[] => [
  circle(x, y, r, { fill: ink.gold }),
  line(
    `M${x + r / 3} ${y - r / 3}c-${r * 0.8} -${r / 3} -${r * 0.8} ${r} 0 ${r * 0.67}M${x - r * 0.55} ${y}h${r * 0.67}`,
  ),
];

/** Returns a red disc with a white sign, such as `CHECK`. */
export const badge = (x: number, y: number, sign: string): readonly Shape[] => [
  circle(x, y, 14, { fill: ink.red }),
  line(`M${x} ${y}${sign}`, ink.white, { strokeWidth: 3 }),
];

/**
 * Signs use relative commands, because they are appended to a move to the centre. This one starts
 * 6 to the left and ends 6 to the right and 4 above.
 */
export const CHECK = 'm-6 0l4 4l8 -8';
export const PLUS = 'm-6 0h12m-6 -6v12';

/**
 * The outline reaches 18 to each side and 22 up and down, so the point is its centre.
 */
export const shield = (x: number, y: number, fill: string = ink.red): readonly Shape[] => [
  area(`M${x} ${y - 22}l18 7v13c0 13 -9 20 -18 24c-9 -4 -18 -11 -18 -24v-13z`, fill),
  line(`M${x} ${y}${CHECK}`, ink.white, { strokeWidth: 3 }),
];

/**
 * The point is the middle of the walls' upper edge. The roof overlaps the walls by 2 so that no
 * gap shows, and the door ends on their base at `y + 34`.
 */
export const house = (x: number, y: number): readonly Shape[] => [
  box(x - 22, y, 44, 34, {}, 2),
  area(`M${x - 30} ${y + 2}L${x} ${y - 24}L${x + 30} ${y + 2}z`, ink.red),
  area(`M${x - 6} ${y + 34}v-18h12v18z`, ink.gold),
];
