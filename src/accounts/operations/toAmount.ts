/** Reads an amount that the bank may write as text, as in "- 1 186,50". Null if the text is no number. */
export const toAmount = (amount: number | string): number | null => {
  const digits = String(amount)
    .replaceAll(/\s|€|EUR/g, '')
    .replace(',', '.');
  const value = digits === '' ? Number.NaN : Number(digits);
  return Number.isNaN(value) ? null : value;
};
