/** An amount that the bank may write as text; nothing when the text is no number. */
export const toAmount = (amount: number | string): number | null => {
  const value = Number.parseFloat(String(amount));
  return Number.isNaN(value) ? null : value;
};
