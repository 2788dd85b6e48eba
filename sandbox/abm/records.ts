/*
 * Shapes amounts and pages of operations into the plain objects that the ABM routes then encrypt.
 * Paging happens here, while the routes choose the account and the list.
 */
import type { Account } from '../accounts/Account';
import type { Cents } from '../operations/Operation';
import type { Day } from '../world/days';

/**
 * The amount stays in cents and `posDecimale` places the decimal point, so 1250 stands for 12.50
 * EUR.
 */
export const toAmount = (valeur: Cents) => ({ valeur, posDecimale: 2, devise: 'EUR' });

/**
 * Has just the fields that booked and planned operations share, so either list fits.
 */
type Entry = { label: string; amount: Cents; day: Day };

/**
 * Returns `count` operations from number `first` on, counted from 1, and the address of the product's other
 * data.
 */
export const toProductOperations = (
  { mobileId, terms }: Account,
  operations: readonly Entry[],
  first: number,
  count: number,
) => ({
  blocOperations: {
    elements: operations.slice(first - 1, first - 1 + count).map(({ label, amount, day }) => ({
      libelle: label,
      montant: toAmount(amount),
      dateJournal: day,
    })),
    nbTotalOcc: operations.length,
    numBloc: first,
  },
  caractUrlWP: `/abm/restit/caracteristiques.json?b64_idPresta=${encodeURIComponent(mobileId)}`,
  bouton: terms.page && { afficher: 'true', ...terms.page },
});
