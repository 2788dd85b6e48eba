/** Reads an amount that can be a text, such as "- 1 186,50". Returns null if the text isn't a number. */
export const toAmount = (amount: number | string): number | null => {
  const digits = String(amount)
    .replaceAll(/\s|€|EUR/g, '')
    .replace(',', '.');
  const value = digits === '' ? Number.NaN : Number(digits);
  return Number.isNaN(value) ? null : value;
};
