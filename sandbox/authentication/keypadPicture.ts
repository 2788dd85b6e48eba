import { PNG } from 'pngjs';
import { distanceTo } from './digitShapes';
import { COLUMNS, ROWS, type Keypad } from './Keypads';

/** Pixels per point. The application shows the picture on 300 by 120 points, sharp on any phone. */
const DENSITY = 3;
const KEY = 60 * DENSITY;
const DIGIT_HEIGHT = 24 * DENSITY;
const STROKE = 2.6 * DENSITY;

const INK = [1, 0, 53];
const EDGE = [214, 214, 226];
const PAPER = [255, 255, 255];

/** Returns a picture of the digits in the order of the keys, in two rows of five. */
export const drawKeypad = ({ digits }: Keypad): Buffer => {
  const picture = new PNG({ width: COLUMNS * KEY, height: ROWS * KEY });
  digits.forEach((digit, index) => {
    PNG.bitblt(
      keyOf(digit),
      picture,
      0,
      0,
      KEY,
      KEY,
      (index % COLUMNS) * KEY,
      Math.floor(index / COLUMNS) * KEY,
    );
  });
  return PNG.sync.write(picture);
};

const drawnKeys = new Map<number, PNG>();

const keyOf = (digit: number): PNG => {
  const key = drawnKeys.get(digit) ?? drawKey(digit);
  drawnKeys.set(digit, key);
  return key;
};

const drawKey = (digit: number): PNG => {
  const key = new PNG({ width: KEY, height: KEY });
  const scale = DIGIT_HEIGHT / 100;
  for (let y = 0; y < KEY; y++) {
    for (let x = 0; x < KEY; x++) {
      const distance = distanceTo(digit, (x + 0.5 - KEY / 2) / scale + 30, (y + 0.5 - KEY / 2) / scale + 50);
      const ink = Math.min(1, Math.max(0, STROKE / 2 - distance * scale + 0.5));
      const paper = Math.min(x, y, KEY - 1 - x, KEY - 1 - y) === 0 ? EDGE : PAPER;
      const colour = paper.map((part, index) => Math.round(part + (INK[index] - part) * ink));
      key.data.set([...colour, 255], (y * KEY + x) * 4);
    }
  }
  return key;
};
