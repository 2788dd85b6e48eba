import { animate, ellipse, path, popAt, rectangle } from '@/shared/motion/drawing';
import { logo, phone } from './parts';

/** Animation of a floating phone. Two cards spring up beside it. */
export const personalPhone = animate('Product tour/media/04', [
  { name: 'Product tour/media/04 - Mask', fill: 'grey100', outline: ellipse(250, 250, 51, 33) },
  {
    name: 'Ellipse 2',
    fill: 'grey450',
    outline: ellipse(110, 12),
    pivot: [55, 6],
    at: [176, 296],
    scale: [
      [0, 100],
      [150, 88],
      [300, 100],
    ],
  },
  {
    name: 'Smartphone',
    at: [
      [0, 111, 48],
      [150, 111, 43],
      [300, 111, 48],
    ],
    parts: [...phone, logo({ at: [65, 113] })],
  },
  {
    name: 'Group 1',
    pivot: [60.5, 38.5],
    at: [86, 92],
    scale: popAt(30.6, 48.65, 67.11, 78.6),
    parts: [
      { name: 'Rectangle 2', fill: 'faceWhite', stroke: 'faceMain', outline: rectangle(121, 77, 10) },
      { name: 'Vector 1', stroke: 'redZQPrimary', outline: path('M23 62L42 38L62 50L98 15') },
    ],
  },
  {
    name: 'Group 2',
    pivot: [59, 28],
    at: [262, 214],
    scale: popAt(43.2, 61.25, 79.71, 91.2),
    parts: [
      { name: 'Rectangle 3', fill: 'faceWhite', stroke: 'faceMain', outline: rectangle(118, 56, 10) },
      { name: 'Line 1', stroke: 'redZQPrimary', outline: path('M16 20L82 20') },
      { name: 'Line 2', stroke: 'faceMain', outline: path('M16 36L102 36') },
    ],
  },
]);
