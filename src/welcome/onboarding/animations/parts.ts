import { ellipse, path, rectangle, type Figure } from '@/shared/motion/drawing';

/** Logo of the bank, 50 by 50. `at` places its centre. */
export const logo = (motion: Partial<Figure> = {}): Figure => ({
  name: 'Logo',
  pivot: [25, 25],
  ...motion,
  parts: [
    { name: 'Subtract', fill: 'redZQPrimary', outline: ellipse(50, 50) },
    {
      name: 'Union',
      fill: 'faceWhite',
      outline: path(
        'M14.06 12.89L35.94 12.89C38.34 12.89 39.58 15.77 37.91 17.52L25.15 30.86L32.81 30.86L32.81 36.33L18.75 36.33C16.34 36.33 15.11 33.45 16.77 31.7L29.54 18.36L14.06 18.36C10.42 18.36 10.42 12.89 14.06 12.89Z',
      ),
    },
    {
      name: 'Rectangle 20',
      fill: 'faceWhite',
      outline: path(
        'M34.75 31.66L44.9 41.82C47.48 44.39 43.61 48.26 41.04 45.68L30.88 35.53C28.3 32.95 32.17 29.08 34.75 31.66Z',
      ),
    },
  ],
});

/** Outline of a phone, 130 by 227. */
export const phone: readonly Figure[] = [
  { name: 'Rectangle 1', fill: 'faceWhite', stroke: 'faceMain', outline: rectangle(130, 227, 18) },
  { name: 'Line 19', stroke: 'faceMain', outline: path('M52 14L78 14') },
];
