/*
 * Describes the bell as figures with keyframes, whose first number is the time. The bell turns
 * about [57, 17], the top of its outline, to -3, then 3, and back to 0 at 126. The clapper slides
 * sideways meanwhile, and the marks beside the bell finish at 84.
 */
import { animate, ellipse, path, type Figure } from '@/shared/motion/drawing';

/**
 * Builds the marks on one side of the bell. With `x` 86 they move to 90 at time 42 and return to
 * 86 at 84, so they end where they began.
 */
const marks = (name: string, x: number, strokes: string[]): Figure => ({
  name,
  at: [
    [0, x, 118],
    [42, x + 4, 118],
    [84, x, 118],
  ],
  parts: strokes.map((stroke, index) => ({
    name: `Line ${index + 1}`,
    stroke: 'redZQPrimary',
    outline: path(stroke),
  })),
});

/** Animation of a ringing bell. */
export const bell = animate('Product tour/media/03', [
  { name: 'Product tour/media/03', fill: 'grey100', outline: ellipse(250, 250, 46.5, 33) },
  { name: 'Ombre', fill: 'grey450', outline: ellipse(110, 12, 116.5, 252) },
  marks('Group 2', 86, ['M12 0L0 -10', 'M8 22L-8 22']),
  marks('Group 1', 238, ['M8 0L20 -10', 'M12 22L28 22']),
  {
    name: 'Cloche',
    pivot: [57, 17],
    at: [171.5, 97],
    turn: [
      [0, 0],
      [42, -3],
      [84, 3],
      [126, 0],
    ],
    parts: [
      { name: 'Ellipse 1', fill: 'faceWhite', stroke: 'faceMain', outline: ellipse(34, 34, 40, 0) },
      {
        name: 'Ellipse 2',
        fill: 'faceMain',
        outline: ellipse(34, 34),
        at: [
          [0, 40, 116],
          [16.2, 25.2, 114.5],
          [42, 65, 112],
          [126, 40, 116],
        ],
      },
      {
        name: 'Vector 1',
        fill: 'redZQPrimary',
        stroke: 'faceMain',
        outline: path(
          'M57 17C31 17 18 36 18 62C18 92 11 101 3 111C-3 119 1 128 11 128L103 128C113 128 117 119 111 111C103 101 96 92 96 62C96 36 83 17 57 17Z',
        ),
      },
    ],
  },
]);
