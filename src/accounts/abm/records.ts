import type { DateValue } from '@zq/core';
import type { Montant } from '@/accounts/montant';

export type ProductOperation = { libelle: string; montant?: Montant | null; dateJournal: DateValue };

/** What the older products answer, once it is decrypted. */
export type ProductOperations = {
  blocOperations?: {
    elements?: ProductOperation[] | null;
    nbTotalOcc?: number | null;
    numBloc?: number | null;
  } | null;
  /** Where the characteristics are: each back end has a name of its own for it. */
  caractUrlWP?: string | null;
  caractURL?: string | null;
  /** Leads to a page of the bank. */
  bouton?: { afficher?: string | null; libelle: string; URL: string } | null;
};
