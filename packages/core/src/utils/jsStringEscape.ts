/**
 * Returns a value as it can stand in a script. Older web views end a line at U+2028 and U+2029, and would skip
 * the script.
 */
export const toLiteral = (value: unknown): string =>
  value === undefined
    ? 'undefined'
    : JSON.stringify(value)
        .replaceAll('\u2028', String.raw`\u2028`)
        .replaceAll('\u2029', String.raw`\u2029`);

/** Returns a text that can stand between double quotes in a script. */
export const jsStringEscape = (text: string): string => toLiteral(text).slice(1, -1);
