import { palette } from '../theme/palette';
import type { Row } from './library';
import type { Shape } from './shapes';

type Look = Shape[1];

const { faceMain: dark, faceWhite: white, grey100: pale, grey450: grey, redZQPrimary: red } = palette;
const flat = { stroke: 'none' };

const area = (d: string, fill: string, look: Look = {}): Shape => ['path', { d, fill, ...look }];
const line = (d: string, stroke: string = dark, look: Look = {}): Shape => ['path', { d, stroke, ...look }];
const dot = (cx: number, cy: number, r: number, fill: string, look: Look = flat): Shape => [
  'circle',
  { cx, cy, r, fill, ...look },
];

/** Star with four long points. A few of them surround the bank's logo. */
const sparkle = (x: number, y: number, size: number): Shape =>
  area(
    `M${x} ${y - size}q0 ${size} ${size * 0.6} ${size}q${-size * 0.6} 0 ${-size * 0.6} ${size}q0 ${-size} ${-size * 0.6} ${-size}q${size * 0.6} 0 ${size * 0.6} ${-size}z`,
    red,
    flat,
  );

/** Smiling head with a bun and a fringe. Its chin is 40 below the point given. */
const head = (x: number, y: number): readonly Shape[] => {
  const transform = `translate(${x} ${y})`;
  return [
    dot(4, -46, 13, dark, { transform }),
    area('M-34 6C-38 -30 -18 -42 2 -42S38 -30 34 6C34 16 30 22 24 26H-24C-30 22 -34 16 -34 6z', dark, {
      transform,
    }),
    area('M-10 26v26c0 12 20 12 20 0V26z', white, { transform }),
    area('M-26 -2c0 26 10 42 26 42s26 -16 26 -42c0 -12 -6 -20 -12 -22c-10 10 -24 14 -40 14z', white, {
      transform,
    }),
    dot(-10, 6, 2.6, dark, { transform, ...flat }),
    dot(11, 6, 2.6, dark, { transform, ...flat }),
    line('M-8 21c4 6 13 6 17 0', red, { transform, strokeWidth: 2.5 }),
  ];
};

/**
 * Shoulders, about two heads wide, with one arm. The arm's outline is behind them and its sleeve in front.
 */
const bust = (x: number, y: number, arm: string): readonly Shape[] => [
  line(arm, dark, { strokeWidth: 30 }),
  area(`M${x - 62} ${y}c0 -52 14 -80 62 -80s62 28 62 80z`, red),
  line(arm, red, { strokeWidth: 26 }),
];

const tilt = 'rotate(8 218 94)';

/** Large illustrations. They have lines of 2 like the icons, but each has a grid of its own. */
export const scenes = {
  /** Phone with the bank's logo, and a person who waves. */
  img_prospect_welcome: {
    viewBox: '0 0 360 380',
    color: dark,
    shapes: () => [
      dot(180, 190, 160, pale),
      ['ellipse', { cx: 186, cy: 346, rx: 134, ry: 9, fill: grey, ...flat }],
      // Phone with the bank's logo.
      ['rect', { x: 84, y: 40, width: 156, height: 304, rx: 20, fill: white }],
      line('M149 56h26'),
      dot(162, 132, 36, red),
      line('M146.3 118.5h31.5l-24.8 25.9h20.3l14.6 14.6', white, { strokeWidth: 7.9 }),
      sparkle(58, 92, 20),
      sparkle(276, 62, 26),
      sparkle(44, 190, 13),
      // Waving hand.
      area(
        'M291 214c-11 -9 -15 -20 -13 -31c4 -4 9 0 10 6l1 -19c1 -6 9 -6 9 0l1 -6c2 -6 9 -5 9 1v8c2 -5 9 -4 9 2l-2 21c-1 9 -3 13 -7 18z',
        white,
      ),
      ...bust(222, 344, 'M262 290C286 290 304 268 301 226'),
      ...head(222, 224),
    ],
  },
  /** Person who takes a selfie. */
  img_prospect_selfie: {
    viewBox: '0 0 280 228',
    color: dark,
    shapes: () => [
      dot(140, 114, 114, pale),
      // Frame around what the camera sees.
      line(
        'M56 66V50a8 8 0 0 1 8 -8h16M152 42h16a8 8 0 0 1 8 8v16M56 124v16a8 8 0 0 0 8 8h12M156 148h12a8 8 0 0 0 8 -8v-16',
        red,
        { strokeWidth: 3 },
      ),
      ...bust(116, 230, 'M154 180C186 208 212 198 216 164'),
      ...head(116, 110),
      // Hand that holds the phone, seen from behind.
      area('M204 152c-6 -14 -4 -26 4 -34h22c6 12 4 26 -4 36z', white),
      ['rect', { x: 194, y: 50, width: 48, height: 88, rx: 9, fill: dark, transform: tilt }],
      dot(205, 61, 4.5, white, { transform: tilt, ...flat }),
      dot(205, 73, 4.5, white, { transform: tilt, ...flat }),
      ...[102, 114, 126].flatMap((y) => [
        line(`M242 ${y}h-14`, dark, { transform: tilt, strokeWidth: 13 }),
        line(`M242 ${y}h-14`, white, { transform: tilt, strokeWidth: 9 }),
      ]),
      sparkle(258, 34, 16),
      sparkle(26, 100, 12),
    ],
  },
} satisfies Record<string, Row>;
