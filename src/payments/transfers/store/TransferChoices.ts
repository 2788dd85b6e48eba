import type { VupriAccount } from '../services/records';

/**
 * Fields that a new transfer begins without. The wizard observes and clears them all, and takes two transfers
 * for the same only if they are equal.
 */
export class TransferChoices {
  compteEmetteur: VupriAccount | null = null;
  beneficiaire: VupriAccount | null = null;
  /** In euros, with a point before the cents. */
  amount: string | null = null;
  debitDate: Date | null = null;
  /** Empty if the customer gives none. Null until they have passed that step. */
  reason: string | null = null;
  paymentReference: string | null = null;
}

export const noChoices: Readonly<TransferChoices> = new TransferChoices();
export const choiceNames = Object.keys(noChoices) as (keyof TransferChoices)[];
