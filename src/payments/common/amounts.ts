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

const BOUNDS = [50, 100, 500, 1000, 5000, 10_000];

/** Returns the category of an amount for analytics, from "1" (below 50 euros) to "7". */
export const getCategoryAmountTracking = (amount: number): string => {
  const category = BOUNDS.findIndex((bound) => amount < bound);
  return String(1 + (category < 0 ? BOUNDS.length : category));
};
