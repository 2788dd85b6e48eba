/** The server's picture, in points, and the keys that lie on it: 0 to 4 above, 5 to 9 below, from the left. */
export const KEYBOARD = { WIDTH: 300, HEIGHT: 120, NB_COLUMNS: 5, NB_ROWS: 2 } as const;

export const KEY_WIDTH = KEYBOARD.WIDTH / KEYBOARD.NB_COLUMNS;
export const KEY_HEIGHT = KEYBOARD.HEIGHT / KEYBOARD.NB_ROWS;
export const NUMBER_OF_KEYS = KEYBOARD.NB_COLUMNS * KEYBOARD.NB_ROWS;

export const SECRET_CODE_LENGTH = 6;

const rows = ['Ligne du haut', 'Ligne du bas'];
const ranks = ['première', 'deuxième', 'troisième', 'quatrième', 'cinquième'];

/** A key is named by its place, in words: a figure could be taken for the one drawn on it. */
export const getKeyLabel = (key: number) =>
  `${rows[Math.floor(key / KEYBOARD.NB_COLUMNS)]}, ${ranks[key % KEYBOARD.NB_COLUMNS]} touche`;

/** A key that says its figure itself: a longer name would be read out over it. */
export const SPOKEN_KEY_LABEL = 'Touche';
