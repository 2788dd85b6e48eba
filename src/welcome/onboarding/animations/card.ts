/*
 * Describes the card as one group, so that its chip, digits and logo move with it. It rises from y
 * 224 to 119, sinks to 129 and ends at 122.93, where a smaller y is higher.
 */
import { animate, ellipse, rectangle } from '@/shared/motion/drawing';
import { logo } from './parts';

/**
 * Opacity shared by the background and the card, so that they appear together.
 */
const comesIn = [
  [5.4, 0],
  [21.6, 100],
];

/**
 * Two rows of six blocks. Index 7 is column 1 of row 1, at x 14 + 23 = 37 and y 64 + 16 = 80.
 */
const digits = Array.from({ length: 12 }, (_, index) =>
  rectangle(18, 8, 4, 14 + (index % 6) * 23, 64 + Math.floor(index / 6) * 16),
);

/** Animation of a bank card that rises and floats. */
export const card = animate('Product tour/media/02', [
  {
    name: 'Product tour/media/02 - Mask',
    fill: 'grey100',
    outline: ellipse(250, 250, 46.5, 46),
    opacity: comesIn,
  },
  {
    name: 'CB',
    at: [
      [5.4, 72.18, 224],
      [53.4, 72.18, 119],
      [150.6, 72.18, 129],
      [192, 72.18, 122.93],
    ],
    opacity: comesIn,
    parts: [
      {
        name: 'Group 1',
        at: [19, 0],
        parts: [
          { name: 'Rectangle 1', fill: 'faceWhite', stroke: 'faceMain', outline: rectangle(160, 113, 12) },
          {
            name: 'Rectangle 2',
            fill: 'weroYellow',
            stroke: 'faceMain',
            outline: rectangle(35, 30, 5, 14, 16),
          },
          { name: 'Rectangle 3', fill: 'grey100', stroke: 'faceMain', outline: rectangle(21, 21, 5, 58, 20) },
          { name: 'Rectangle 20', fill: 'faceMain', outline: digits },
          logo({ at: [128, 31], scale: [60] }),
        ],
      },
    ],
  },
]);
