/*
 * Times three parts to overlap: the phone rises past its place and settles at 46.8, the sparkles
 * start at 34.2 and the logo springs out from 48. The logo's [176, 161] is the phone's last place
 * [111, 48] plus [65, 113], about its middle, so the two have to change together.
 */
import { animate, path, popAt, type Figure } from '@/shared/motion/drawing';
import { logo, phone } from './parts';

/** Start, end and first angle of each sparkle. */
const sparkles = [
  { from: [164.68, 257.06], to: [147.67, 299.06], turn: 300 },
  { from: [167.72, 175.03], to: [88.72, 159.03], turn: 75 },
  { from: [189.53, 138.94], to: [268.53, 46.94], turn: 45 },
  { from: [178.83, 198.58], to: [280.83, 214.58], turn: 315 },
  { from: [192, 171.5], to: [279, 163.5], turn: 90 },
  { from: [184, 158.5], to: [265, 21.5], turn: 0 },
];

/**
 * Added to each first angle: a sparkle that starts at 300 ends at -69.
 */
const TURN = -369;

/**
 * The move ends at 111, but the turn and the fading go on until 228.6.
 */
const sparkle = ({ from, to, turn }: (typeof sparkles)[number]): Figure => ({
  name: 'Subtract',
  fill: 'redZQPrimary',
  outline: path('M6 0C6 12 8 15 12 15C8 15 6 18 6 30C6 18 4 15 0 15C4 15 6 12 6 0Z'),
  pivot: [6, 15],
  at: [
    [34.2, ...from],
    [111, ...to],
  ],
  turn: [
    [34.2, turn],
    [228.6, turn + TURN],
  ],
  scale: [
    [34.2, 0],
    [228.6, -100],
  ],
  opacity: [
    [34.2, 0],
    [99, 100],
    [228.6, 0],
  ],
});

/** Animation of a phone that comes up. The bank's logo springs out of it. */
export const welcome = animate('Product tour/media/01', [
  {
    name: 'Rectangle 1',
    at: [
      [3.6, 111, 267],
      [29.1, 111, 38.48],
      [46.8, 111, 48],
    ],
    opacity: [
      [3.6, 0],
      [24.37, 100],
    ],
    parts: phone,
  },
  ...sparkles.map(sparkle),
  logo({
    at: [176, 161],
    scale: popAt(48, 62.67, 77.67, 87),
    opacity: [
      [48, 0],
      [64.8, 100],
    ],
  }),
]);
