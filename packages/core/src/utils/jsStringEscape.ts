/**
 * Returns a text that can stand between double quotes in a script. Older web views end a
 * line at U+2028 and U+2029.
 */
export const jsStringEscape = (text: string): string =>
  JSON.stringify(text)
    .slice(1, -1)
    .replaceAll('\u2028', String.raw`\u2028`)
    .replaceAll('\u2029', String.raw`\u2029`);
