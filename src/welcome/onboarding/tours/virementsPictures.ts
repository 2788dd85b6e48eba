/*
 * Draws the pictures of the transfers tour from phones, people and coins.
 */
import { PLUS, area, badge, box, coin, ink, line, person, phone, picture } from './pictureParts';

export const paperPlane = picture(
  phone,
  line('M64 108c14 8 30 -2 40 -22', ink.grey, { strokeDasharray: '1 6' }),
  area('M90 66L146 38L126 88L112 74z', ink.red),
  line('M146 38L112 74v16l8 -9', ink.dark),
);

/**
 * `flatMap` removes one level of nesting, so the two shapes of a person are spread beside the
 * line.
 */
export const beneficiaries = picture(
  phone,
  [48, 78, 108].flatMap((y, row) => [
    ...person(70, y, row === 1 ? ink.red : ink.white),
    line(`M88 ${y + 2}h20m-20 8h12`, ink.grey),
  ]),
  badge(124, 112, PLUS),
);

/**
 * The sign runs from 7 above the centre down to it, then 5 right and 4 down.
 */
export const history = picture(
  phone,
  [44, 62, 80, 98, 116].flatMap((y) => [line(`M64 ${y}h24`), line(`M98 ${y}h10`, ink.red)]),
  badge(124, 52, 'm0 -7v7l5 4'),
);

/**
 * The coin spans 70 to 102, between the boxes' inner edges at 66 and 106.
 */
export const sharedCoin = picture(
  box(26, 46, 40, 72, {}, 8),
  box(106, 46, 40, 72, {}, 8),
  person(46, 76),
  person(126, 76, ink.red),
  line('M66 40c10 -14 30 -14 40 0', ink.dark, { strokeDasharray: '1 6' }),
  coin(86, 82, 16),
);
