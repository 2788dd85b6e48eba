/** "1 234,50": what every amount on screen looks like, before its currency. */
export const formatAmountWithoutPositiveSymbol = (amount: number | string): string =>
  formatAmount(amount, '');

export const formatAmountWithPositiveSymbol = (amount: number | string): string => formatAmount(amount, '+ ');

export type AmountFormatter = (amount: number | string) => string;

const formatAmount = (amount: number | string, positiveSign: string): string => {
  const value = typeof amount === 'string' ? Number.parseFloat(amount) : amount;
  if (!Number.isFinite(value)) {
    return '';
  }
  const cents = toCents(value);
  const digits = String(Math.abs(cents)).padStart(3, '0');
  const units = digits.slice(0, -2).replace(THOUSANDS, ' ');
  return `${cents < 0 ? '- ' : positiveSign}${units},${digits.slice(-2)}`;
};

const THOUSANDS = /\B(?=(?:\d{3})+$)/g;

// Fifteen digits are what a number keeps of a decimal amount: 1.005 is a half cent, not a little less.
const toCents = (value: number): number =>
  Math.sign(value) * Math.round(Number((Math.abs(value) * 100).toPrecision(15)));

let frenchNumber: Intl.NumberFormat | undefined;

/** For figures that are not money. */
export const formatNumberFrenchFormat = (value: number): string => {
  frenchNumber ??= new Intl.NumberFormat('fr-FR');
  return frenchNumber.format(value);
};

/** Reads back the text of either amount formatter. */
export const formatStringToNumberProBalance = (text: string): number =>
  Number.parseFloat(text.replaceAll(' ', '').replaceAll(',', '.'));

export const formatAmountInput = (text: string): string => text.replaceAll(',', '.');

/** The bank sends amounts as a whole number and its count of decimals. What it may leave out is asked for first. */
export const toDecimal = (value: number, decimals: number): number =>
  value == null || decimals == null ? 0 : value / 10 ** decimals;
