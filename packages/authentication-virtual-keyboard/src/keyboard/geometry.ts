/**
 * Size of the server's picture in points, and number of its keys. Keys 0 to 4 are in the upper row and 5 to 9
 * in the lower one, from the left.
 */
export const KEYBOARD = { WIDTH: 300, HEIGHT: 120, NB_COLUMNS: 5, NB_ROWS: 2 } as const;

export const KEY_WIDTH = KEYBOARD.WIDTH / KEYBOARD.NB_COLUMNS;
export const KEY_HEIGHT = KEYBOARD.HEIGHT / KEYBOARD.NB_ROWS;
export const NUMBER_OF_KEYS = KEYBOARD.NB_COLUMNS * KEYBOARD.NB_ROWS;

/** Returns the upper left corner of a key on the keypad. */
export const getCornerOfKey = (key: number) => ({
  x: (key % KEYBOARD.NB_COLUMNS) * KEY_WIDTH,
  y: Math.floor(key / KEYBOARD.NB_COLUMNS) * KEY_HEIGHT,
});

/** Returns the key at a place on the keypad, or undefined if the place is outside. */
export const getKeyAt = (x: number, y: number): number | undefined =>
  x >= 0 && x < KEYBOARD.WIDTH && y >= 0 && y < KEYBOARD.HEIGHT
    ? Math.floor(y / KEY_HEIGHT) * KEYBOARD.NB_COLUMNS + Math.floor(x / KEY_WIDTH)
    : undefined;

export const SECRET_CODE_LENGTH = 6;

const rows = ['Ligne du haut', 'Ligne du bas'];
const ranks = ['première', 'deuxième', 'troisième', 'quatrième', 'cinquième'];

/**
 * Returns the place of a key in words. A screen reader's user could take a number for the digit on the key.
 */
export const getKeyLabel = (key: number) =>
  `${rows[Math.floor(key / KEYBOARD.NB_COLUMNS)]}, ${ranks[key % KEYBOARD.NB_COLUMNS]} touche`;

/** Name of a key that says its digit. The screen reader would read a longer name over the digit. */
export const SPOKEN_KEY_LABEL = 'Touche';
