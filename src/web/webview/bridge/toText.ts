/** Returns a value from a page as a text. Records, lists and missing values become an empty text. */
export const toText = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean' ? String(value) : '';
