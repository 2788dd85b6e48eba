import type { DateValue } from '@zq/core';
import type { Montant } from '@/accounts/montant';

export type ProductOperation = { libelle: string; montant?: Montant | null; dateJournal: DateValue };

/** What the older products answer, once it is decrypted. */
export type ProductOperations = {
  blocOperations?: { elements: ProductOperation[]; nbTotalOcc: number; numBloc: number };
  /** Where the characteristics are: each back end has a name of its own for it. */
  caractUrlWP?: string;
  caractURL?: string;
  /** Leads to a page of the bank. */
  bouton?: { afficher?: string; libelle: string; URL: string } | null;
};
