/** Middle lines of the ten digits as SVG paths. Each digit is in a box of 60 by 100. */
const STROKES = [
  'M30 5 C45 5 55 21 55 50 C55 79 45 95 30 95 C15 95 5 79 5 50 C5 21 15 5 30 5',
  'M14 21 L35 5 L35 95',
  'M8 28 C8 14 17 5 30 5 C43 5 52 14 52 27 C52 38 45 46 36 57 L7 95 L54 95',
  'M8 17 C13 9 20 5 30 5 C42 5 51 13 51 26 C51 39 42 47 26 47 C43 47 54 57 54 71 C54 86 43 95 29 95 C18 95 10 90 5 82',
  'M44 95 L44 5 L5 70 L58 70',
  'M50 5 L16 5 L12 45 C17 40 23 38 30 38 C45 38 55 49 55 66 C55 84 44 95 29 95 C19 95 11 91 6 83',
  'M41 5 C22 20 5 42 5 66 C5 83 16 95 30 95 C44 95 55 83 55 67 C55 51 44 39 30 39 C17 39 7 48 5 62',
  'M6 5 L54 5 L23 95',
  'M30 47 C18 47 10 38 10 26 C10 14 18 5 30 5 C42 5 50 14 50 26 C50 38 42 47 30 47 C15 47 5 57 5 71 C5 85 15 95 30 95 C45 95 55 85 55 71 C55 57 45 47 30 47',
  'M19 95 C38 80 55 58 55 34 C55 17 44 5 30 5 C16 5 5 17 5 33 C5 49 16 61 30 61 C43 61 53 52 55 38',
];
const STEPS = 14;

type Point = readonly [x: number, y: number];

/** Points of each digit. Straight lines connect each point with the next one. */
export const DIGIT_LINES: readonly (readonly Point[])[] = STROKES.map((stroke) => {
  const points: Point[] = [];
  for (const [, command, numbers = ''] of stroke.matchAll(/([MLC])([^MLC]+)/g)) {
    const [x1, y1, x2, y2, x3, y3] = numbers.trim().split(' ').map(Number);
    const start = points.at(-1);
    if (command === 'C' && start) {
      for (let step = 1; step <= STEPS; step++) {
        const t = step / STEPS;
        points.push([bezier(t, start[0], x1, x2, x3), bezier(t, start[1], y1, y2, y3)]);
      }
    } else {
      points.push([x1, y1]);
    }
  }
  return points;
});

function bezier(t: number, start: number, one: number, two: number, end: number) {
  const rest = 1 - t;
  return rest ** 3 * start + 3 * rest ** 2 * t * one + 3 * rest * t ** 2 * two + t ** 3 * end;
}

/**
 * Returns the distance of a point from the middle line of a digit, or infinity if it is well outside the box.
 */
export const distanceTo = (digit: number, x: number, y: number): number => {
  if (x < -10 || x > 70 || y < -10 || y > 110) {
    return Infinity;
  }
  const points = DIGIT_LINES[digit];
  let nearest = Infinity;
  for (let index = 1; index < points.length; index++) {
    const [fromX, fromY] = points[index - 1];
    const [toX, toY] = points[index];
    const [dx, dy] = [toX - fromX, toY - fromY];
    const along = Math.min(1, Math.max(0, ((x - fromX) * dx + (y - fromY) * dy) / (dx * dx + dy * dy)));
    nearest = Math.min(nearest, (x - fromX - along * dx) ** 2 + (y - fromY - along * dy) ** 2);
  }
  return Math.sqrt(nearest);
};
