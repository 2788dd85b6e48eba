import { path, rectangle, type Figure } from '@/shared/motion/drawing';

/** The bank's sign, 50 by 50, around its middle. */
export const logo = (motion: Partial<Figure> = {}): Figure => ({
  name: 'Logo',
  pivot: [25, 25],
  ...motion,
  parts: [
    { name: 'Subtract', fill: 'redZQPrimary', outline: rectangle(50, 12, 3) },
    { name: 'Union', fill: 'faceMain', outline: path('M32 15L50 15L18 35L0 35Z') },
    { name: 'Rectangle 20', fill: 'redZQPrimary', outline: rectangle(50, 12, 3, 0, 38) },
  ],
});

/** The outline of a phone, 130 by 227. */
export const phone: readonly Figure[] = [
  { name: 'Rectangle 1', fill: 'faceWhite', stroke: 'faceMain', outline: rectangle(130, 227, 18) },
  { name: 'Line 19', stroke: 'faceMain', outline: path('M52 14L78 14') },
];
