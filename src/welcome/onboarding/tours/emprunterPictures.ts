/*
 * Draws the pictures of the loans tour, using small grids for the repeated keys and dots.
 */
import { CHECK, area, badge, box, circle, house, ink, line, picture } from './pictureParts';

export const home = picture(
  house(70, 72),
  line('M24 122h124'),
  area('M92 112c0 -8 4 -10 10 -10l8 -12h20l8 12c6 0 8 4 8 10z', ink.gold),
  line('M106 102h30m-14 0v-12'),
  circle(106, 114, 7),
  circle(134, 114, 7),
);

/**
 * The keys start at 58, 79 and 100. The last column ends at 100 + 14 = 114, level with the right
 * edge of the display.
 */
export const calculator = picture(
  box(48, 24, 76, 112, {}, 9),
  box(58, 34, 56, 24, { fill: ink.gold }),
  line('M88 46h18', ink.dark, { strokeWidth: 3 }),
  [0, 1, 2].flatMap((row) =>
    [0, 1, 2].map((column) =>
      box(58 + column * 21, 68 + row * 20, 14, 12, { fill: column === 2 ? ink.red : ink.pale }, 3),
    ),
  ),
);

/**
 * The dots drop their outline, and the badge comes last to stay on top.
 */
export const dueDates = picture(
  box(38, 38, 96, 84, {}, 9),
  area('M38 58v-11c0 -6 3 -9 9 -9h78c6 0 9 3 9 9v11z', ink.red),
  line('M60 30v14M112 30v14', ink.dark, { strokeWidth: 3 }),
  [72, 90, 108].flatMap((y) =>
    [54, 74, 94, 114].map((x) => circle(x, y, 3, { fill: ink.grey, stroke: 'none' })),
  ),
  badge(128, 112, CHECK),
);
