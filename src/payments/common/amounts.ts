import { amountOf } from '@/accounts/montant';

/** An amount in its smallest unit: 15050 with 2 decimals is 150,50. */
export type TransferAmount = {
  valeurMontant?: number | null;
  codeDecimalisation?: number | null;
  codeDevise?: string | null;
};

/** Null where the bank does not tell it: that is not 0. */
export const transferAmountOf = (amount?: TransferAmount | null): number | null =>
  amountOf({ valeur: amount?.valeurMontant, posDecimale: amount?.codeDecimalisation });

const BOUNDS = [50, 100, 500, 1000, 5000, 10_000];

/** For the statistics: from "1", below 50 euros, to "7". */
export const getCategoryAmountTracking = (amount: number): string => {
  const category = BOUNDS.findIndex((bound) => amount < bound);
  return String(1 + (category < 0 ? BOUNDS.length : category));
};
