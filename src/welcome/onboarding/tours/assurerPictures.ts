/*
 * Draws the three pictures of the insurance tour from shared parts, placed back to front.
 */
import { area, box, circle, house, ink, line, phone, picture, shield } from './pictureParts';

/**
 * Four scallops of 28 lead the lower edge from 142 back to 30, which is wider than the roof below.
 */
export const umbrella = picture(
  house(86, 92),
  line('M86 24v-6'),
  area(
    'M30 66c4 -56 108 -56 112 0c-8 -7 -20 -7 -28 0c-8 -7 -20 -7 -28 0c-8 -7 -20 -7 -28 0c-8 -7 -20 -7 -28 0z',
    ink.gold,
  ),
);

/**
 * The white disc must precede the shield, or it would hide it.
 */
export const chosenCover = picture(
  phone,
  line('M64 46h28m-28 12h16M64 112h40m-40 10h24', ink.grey),
  circle(92, 84, 32, { fill: ink.white }),
  line('M115 107l20 20', ink.dark, { strokeWidth: 6 }),
  shield(92, 83),
);

export const contract = picture(
  area('M46 26h56l20 20v90h-76z'),
  area('M102 26v20h20z', ink.gold),
  line('M58 50h30M58 66h52M58 80h52M58 94h30', ink.grey),
  box(58, 110, 24, 14, { fill: ink.pale }, 3),
  shield(120, 108),
);
