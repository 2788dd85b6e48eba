/** Formats an amount for the screen, without its currency: "1 234,50". */
export const formatAmountWithoutPositiveSymbol = (amount: number | string): string =>
  formatAmount(amount, '');

export const formatAmountWithPositiveSymbol = (amount: number | string): string => formatAmount(amount, '+ ');

/** Formats an amount with its currency. Returns only " €" if there is no amount. */
export const formatEuros = (amount?: number | null): string =>
  `${amount == null ? '' : formatAmountWithoutPositiveSymbol(amount)} €`;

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

// A number keeps 15 digits exactly. Rounding to these first turns 1.005 into 1.01, as expected, and not into
// 1.00.
const toCents = (value: number): number =>
  Math.sign(value) * Math.round(Number((Math.abs(value) * 100).toPrecision(15)));

let frenchNumber: Intl.NumberFormat | undefined;

/** Formats a number that isn't an amount of money. */
export const formatNumberFrenchFormat = (value: number): string => {
  frenchNumber ??= new Intl.NumberFormat('fr-FR');
  return frenchNumber.format(value);
};

/** Converts the text of either amount formatter back to a number. */
export const formatStringToNumberProBalance = (text: string): number =>
  Number.parseFloat(text.replaceAll(' ', '').replaceAll(',', '.'));

export const formatAmountInput = (text: string): string => text.replaceAll(',', '.');

/**
 * Converts an amount from the bank, which sends a whole number and its count of decimals. Callers handle
 * missing values first, because this function would return 0.
 */
export const toDecimal = (value: number, decimals: number): number =>
  value == null || decimals == null ? 0 : value / 10 ** decimals;
