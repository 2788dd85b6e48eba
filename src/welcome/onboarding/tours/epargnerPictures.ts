/*
 * Draws the pictures of the savings tour, computing piles and levels from a few numbers.
 */
import { area, box, circle, coin, ink, line, phone, picture } from './pictureParts';

/**
 * Stacks upwards from `bottom`: with 124 and a height of 3, the coins start at 114, 104 and 94.
 */
const pile = (x: number, bottom: number, height: number) =>
  Array.from({ length: height }, (_, index) =>
    box(x, bottom - 10 * (index + 1), 32, 10, { fill: ink.gold }, 5),
  );

/**
 * The stem starts at 74, the top of the middle pile: 124 - 5 * 10.
 */
export const growingCoins = picture(
  pile(32, 124, 3),
  pile(70, 124, 5),
  pile(108, 124, 4),
  line('M86 74V48'),
  area('M86 56c-2 -14 -12 -18 -22 -16c0 12 10 18 22 16z', ink.red),
  area('M86 48c2 -14 12 -18 22 -16c0 12 -10 18 -22 16z', ink.red),
);

/**
 * The bars share one base line: 106 + 18, 96 + 28 and 86 + 38 all give 124.
 */
export const savingsAtAGlance = picture(
  phone,
  circle(86, 58, 16, { fill: ink.gold }),
  area('M86 58V42a16 16 0 0 1 14 24z', ink.red),
  box(62, 106, 10, 18, {}, 2),
  box(81, 96, 10, 28, {}, 2),
  box(100, 86, 10, 38, { fill: ink.red }, 2),
);

export const projects = picture(
  [34, 70, 106].flatMap((x, index) => {
    // The levels are 14, 26 and 38 out of 52. Subtracting them from 122 keeps the fillings on the
    // bottom of their boxes.
    const level = 14 + index * 12;
    return [
      box(x, 70, 30, 52, {}, 7),
      box(x, 122 - level, 30, level, { fill: [ink.grey, ink.gold, ink.red][index] }, 7),
      line(`M${x + 3} 64h24`),
    ];
  }),
  coin(121, 42, 11),
  coin(85, 48, 8),
);
