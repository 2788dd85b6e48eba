/*
 * Draws the pictures of the cards tour, with the bank card as their main shared part.
 */
import { CHECK, area, badge, bankCard, box, circle, ink, line, phone, picture } from './pictureParts';

/**
 * The red card turns around its own centre: 36 + 42 = 78 and 40 + 27 = 67. Moving the card means
 * changing these two numbers as well.
 */
export const cardsInHand = picture(
  bankCard(36, 40, ink.red, { transform: 'rotate(-12 78 67)' }),
  bankCard(50, 62),
  badge(134, 116, CHECK),
);

export const lockedCard = picture(
  bankCard(34, 38),
  line('M112 92v-8c0 -14 20 -14 20 0v8'),
  box(104, 92, 36, 28, { fill: ink.red }, 5),
  line('M122 102v8', ink.white, { strokeWidth: 3 }),
  line('M38 112h50', ink.grey),
  circle(70, 112, 6, { fill: ink.gold }),
);

export const ownPicture = picture(
  box(36, 44, 100, 66, {}, 8),
  circle(112, 62, 7, { fill: ink.gold }),
  area('M38 102L66 68L86 90L100 76L134 102c0 4 -2 6 -6 6h-84c-4 0 -6 -2 -6 -6z', ink.red),
  area('M118 126l22 -30l8 6l-22 30l-11 4z'),
  line('M134 104l7 6'),
);

/**
 * The middle switch is off. Its knob sits at 97, 7 from the left end of the track, while the
 * others sit at 107, 7 from the right end at 114.
 */
export const travelOptions = picture(
  phone,
  [50, 78, 106].flatMap((y, row) => [
    line(`M62 ${y}h18`, ink.dark),
    box(90, y - 7, 24, 14, { fill: row === 1 ? ink.grey : ink.red }, 7),
    circle(row === 1 ? 97 : 107, y, 4),
  ]),
  circle(134, 112, 18),
  line('M116 112h36M134 94c-12 10 -12 26 0 36M134 94c12 10 12 26 0 36'),
);
