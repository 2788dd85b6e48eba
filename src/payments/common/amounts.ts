import { formatEuros } from '@zq/components';
import { amountOf } from '@/accounts/montant';

/** Amount in its smallest unit: 15050 with 2 decimals is 150,50. */
export type TransferAmount = {
  valeurMontant?: number | null;
  codeDecimalisation?: number | null;
  codeDevise?: string | null;
};

/** Returns the amount, or null if the bank leaves it out. A missing amount is not 0. */
export const transferAmountOf = (amount?: TransferAmount | null): number | null =>
  amountOf({ valeur: amount?.valeurMontant, posDecimale: amount?.codeDecimalisation });

/** Amount as the bank writes it for the customer, such as "150,50 EUR". It can come as a number, too. */
export type WrittenAmount = string | number | null;

export const toAmountText = (amount?: WrittenAmount): string =>
  typeof amount === 'number' ? formatEuros(amount) : (amount ?? '');

export const withEuroSign = (amount?: WrittenAmount): string => toAmountText(amount).replace('EUR', '€');

const BOUNDS = [50, 100, 500, 1000, 5000, 10_000];

/** Returns the category of an amount for analytics, from "1" (below 50 euros) to "7". */
export const getCategoryAmountTracking = (amount: number): string => {
  const category = BOUNDS.findIndex((bound) => amount < bound);
  return String(1 + (category < 0 ? BOUNDS.length : category));
};
