import type { DateValue } from '@zq/core';
import type { Montant } from '@/accounts/montant';

export type ProductOperation = { libelle: string; montant?: Montant | null; dateJournal: DateValue };

/** Decrypted answer of the services for older products. */
export type ProductOperations = {
  blocOperations?: {
    elements?: ProductOperation[] | null;
    nbTotalOcc?: number | null;
    numBloc?: number | null;
  } | null;
  /** Address of the characteristics. Each back end uses its own field for it. */
  caractUrlWP?: string | null;
  caractURL?: string | null;
  /** Button that opens a page of the bank. */
  bouton?: { afficher?: string | null; libelle: string; URL: string } | null;
};
