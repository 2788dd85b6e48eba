/*
 * Turns the accounts and operations of the sandbox into the records that the bank's services
 * answer with. Amounts come in as cents and leave as euros, sometimes as a number and sometimes as
 * text. The booked and the future list both build their records recursively, so that the purchases
 * of an operation are nested inside it. The result of `sourceOf` runs through the booked records:
 * it names the engine, picks the table of categories and decides whether a category can be chosen.
 */
import type { Account } from '../accounts/Account';
import { lastDigits } from '../accounts/Card';
import { toCarte } from '../accounts/prestation';
import type { Day } from '../world/days';
import { categoryOf, formerCategoryOf } from './categories';
import { sumOf, type Operation, type PlannedOperation, type Refund } from './Operation';

const EURO = { nomDevise: 'EUR', codeDecimalisation: 2 };

export const toBookedList = (account: Account, operations: readonly Operation[], today: Day) => ({
  operations: { operations: operations.map((operation) => toBookedRecord(account, operation, today)) },
  devise: EURO,
  operationType: sourceOf(account),
  soldePrestationAssociee: account.balance / 100,
  prestationAssocieIsCavTempsReel: account.terms.family === 'COMPTE_A_VUE',
  recapitulatifCompte: {
    produit: account.terms.product,
    prestationTechniqueId: account.technicalId,
    // This list names a card by its last digits, because the labels of the operations do so, too.
    cartes: account.cards.map((card) => ({ ...toCarte(card), numeroCompteFormate: lastDigits(card) })),
  },
});

export const toFutureList = (account: Account) => ({
  operations: { operations: account.planned.map((operation) => toFutureRecord(account, operation)) },
  devise: EURO,
  soldeTotalOperations: sumOf(account.planned) / 100,
});

/**
 * Calls itself for the purchases of an operation, and gives them the same account and the same
 * `today`, so each one works out its own status from its own day.
 */
const toBookedRecord = (account: Account, operation: Operation, today: Day): object => {
  // The default for `purchases` ends the recursion: an operation without them gets an empty
  // `listeOpeFilles` and counts as simple.
  const { number, day, label, fullLabel, amount, category, pointed, tags, purchases = [], card } = operation;
  const ofToday = day === today;
  const source = sourceOf(account);
  // An operation of today is shown under the category `duJour`, whatever category it has itself.
  // If it has a card, the id of the card replaces the technical id of the account in `idOpe`.
  return {
    idOpe: operationId(number, day, card?.id ?? account.technicalId),
    mnt: amount / 100,
    libOpe: label,
    libOpeComplet: fullLabel,
    operationCategorisable: purchases.length > 0 ? 'OPERATION_MERE' : 'OPERATION_SIMPLE',
    categorisable: isCategorisable(account, operation, today),
    prestationIdAssocie: account.id,
    listeOpeFilles: purchases.map((purchase) => toBookedRecord(account, purchase, today)),
    ...(source === 'GDB' ? formerCategoryOf : categoryOf)(ofToday ? 'duJour' : category),
    dateOpe: day,
    dateChargement: day,
    statutOperation: ofToday ? 'INTRADAY' : 'COMPTABILISEE',
    operationType: source,
    tagged: pointed,
    tags,
  };
};

/**
 * True if the customer can choose a category. Not for operations of today, which are still in progress, and
 * not for a card's monthly debit.
 */
export const isCategorisable = (account: Account, { day, purchases }: Operation, today: Day): boolean =>
  sourceOf(account) !== 'GTC' && day !== today && !purchases?.length;

export const toRefundList = ({ terms }: Account) => ({
  operations: (terms.refunds ?? []).map(({ day, label, amount }: Refund, index) => ({
    libelle: label,
    // The bank's older systems write amounts as text.
    montant: index % 2 === 0 ? amount / 100 : (amount / 100).toFixed(2),
    dateComptable: day,
  })),
});

/** Returns an operation whose tick the bank didn't change. */
export const toPointingFailure = ({ number, label, amount, category }: Operation) => ({
  idOpe: number,
  libOpe: label,
  montantFormate: (amount / 100).toFixed(2),
  codeCategorie: categoryOf(category).cat.id,
});

/**
 * Amounts are text here: 1250 cents become "12.50", while a booked record has the number 12.5.
 * Purchases take the day of the operation that contains them, and never count as transfers.
 */
const toFutureRecord = (account: Account, operation: PlannedOperation): object => ({
  idOpe: operationId(operation.number, operation.day, account.technicalId),
  montant: { value: (operation.amount / 100).toFixed(2), devise: 'EUR' },
  libelle: operation.label,
  libelleAAfficher: operation.label,
  labelNumeroCompte: operation.card ? 'N°' : '',
  numeroCompteFormate: operation.card ?? '',
  dateEcheance: operation.day,
  operationCategorisable: 'OPERATION_SIMPLE',
  categorisable: false,
  prestationIdAssocie: account.id,
  agregat: !!operation.purchases,
  operationsFilles: (operation.purchases ?? []).map((purchase) =>
    toFutureRecord(account, { ...purchase, day: operation.day, isTransfer: false }),
  ),
  misAJour: false,
  virement: operation.isTransfer,
});

/** Returns the engine that chose the categories of an account. Only current accounts have categories. */
export const sourceOf = ({ terms }: Account) => {
  // This check comes first, so `hasFormerCategories` has no effect on other families of accounts.
  if (terms.family !== 'COMPTE_A_VUE') {
    return 'GTC';
  }
  return terms.hasFormerCategories ? 'GDB' : 'TALLYON';
};

/**
 * The day is turned around and loses its hyphens: number 123 on 2024-03-05 with the technical id
 * T9 gives "123/05032024/T9".
 */
const operationId = (number: string, day: Day, technicalId: string) =>
  [number, day.split('-').toReversed().join(''), technicalId].join('/');
