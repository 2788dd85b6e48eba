/*
 * Turns the pending debits of one card into an answer with a total for each debit date and the
 * purchases beneath it. A card without `deferred` gives an empty list.
 */
import { categoryOf, formerCategoryOf } from '../operations/categories';
import { sumOf, type Cents } from '../operations/Operation';
import { sourceOf } from '../operations/records';
import type { Account } from './Account';
import type { Card } from './Card';

/** Returns the purchases of a deferred-debit card that are not debited yet. */
export const toCardOutstanding = (account: Account, { label, deferred = [] }: Card) => {
  // One value decides both the category table and the `operationType` sent below, so the category
  // numbers always belong to the table that the answer names.
  const operationType = sourceOf(account);
  const toCategory = operationType === 'GDB' ? formerCategoryOf : categoryOf;
  return {
    operations: deferred.map(({ day, purchases, isBeingUpdated = false }) => ({
      dateEcheance: day,
      montant: toAmount(sumOf(purchases)),
      misAJour: isBeingUpdated,
      operationsFilles: purchases.map((purchase) => ({
        dateEcheance: purchase.day,
        montant: toAmount(purchase.amount),
        libelle: purchase.label,
        cat: toCategory(purchase.category).cat,
      })),
    })),
    resumeCarte: {
      devise: 'EUR',
      operationType,
      prestationIdTechniqueCompteAssocie: account.technicalId,
      labelToDisplay: label,
    },
    modeDegrade: false,
  };
};

/**
 * Gives a string with two decimals, not a number: 1250 becomes "12.50".
 */
const toAmount = (amount: Cents) => ({ value: (amount / 100).toFixed(2) });
