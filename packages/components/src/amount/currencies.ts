export const CURRENCY = {
  EUR: { id: 'EUROS', label: '€', accessibilityLabel: 'euros' },
  USD: { id: 'DOLLAR', label: '$', accessibilityLabel: 'dollars' },
  JPY: { id: 'YEN_JAPONAIS', label: '¥', accessibilityLabel: 'yen' },
  GBP: { id: 'LIVRE_STERLING', label: '£', accessibilityLabel: 'livres' },
} as const;

export type CurrencyCode = keyof typeof CURRENCY;

export const CurrencyType = { EUR: 'EUR', USD: 'USD', JPY: 'JPY', GBP: 'GBP' } as const satisfies {
  [Code in CurrencyCode]: Code;
};

const isKnown = (code: string): code is CurrencyCode => Object.hasOwn(CURRENCY, code);

/**
 * Returns the symbol of a currency code, € by default. Any other text comes back unchanged, such as a symbol.
 */
export const getCurrencySymbol = (code?: string | null): string => read(code, 'label');

/** Returns the word that a screen reader says after an amount. */
export const getAccessibleCurrencyLabel = (code?: string | null): string => read(code, 'accessibilityLabel');

const read = (code: string | null | undefined, field: 'label' | 'accessibilityLabel'): string => {
  const known = code || CurrencyType.EUR;
  return isKnown(known) ? CURRENCY[known][field] : known;
};
