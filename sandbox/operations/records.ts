import type { Account } from '../accounts/Account';
import { lastDigits } from '../accounts/Card';
import { toCarte } from '../accounts/prestation';
import type { Day } from '../world/days';
import { categoryOf } from './categories';
import { sumOf, type Operation, type PlannedOperation } from './Operation';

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
    // Labels name a card by its last digits, and so does this list.
    cartes: account.cards.map((card) => ({ ...toCarte(card), numeroCompteFormate: lastDigits(card) })),
  },
});

export const toFutureList = (account: Account) => ({
  operations: { operations: account.planned.map((operation) => toFutureRecord(account, operation)) },
  devise: EURO,
  soldeTotalOperations: sumOf(account.planned) / 100,
});

const toBookedRecord = (account: Account, operation: Operation, today: Day): object => {
  const {
    number,
    day,
    label,
    fullLabel,
    amount,
    category,
    pointed,
    tags,
    purchases = [],
    cardId,
  } = operation;
  const ofToday = day === today;
  const source = sourceOf(account);
  return {
    idOpe: operationId(number, day, cardId ?? account.technicalId),
    mnt: amount / 100,
    libOpe: label,
    libOpeComplet: fullLabel,
    operationCategorisable: purchases.length > 0 ? 'OPERATION_MERE' : 'OPERATION_SIMPLE',
    categorisable: source === 'TALLYON' && !ofToday && purchases.length === 0,
    prestationIdAssocie: account.id,
    listeOpeFilles: purchases.map((purchase) => toBookedRecord(account, purchase, today)),
    ...categoryOf(ofToday ? 'duJour' : category),
    dateOpe: day,
    dateChargement: day,
    statutOperation: ofToday ? 'INTRADAY' : 'COMPTABILISEE',
    operationType: source,
    tagged: pointed,
    tags,
  };
};

const toFutureRecord = (account: Account, operation: PlannedOperation) => ({
  idOpe: operationId(operation.number, operation.day, account.technicalId),
  montant: { value: (operation.amount / 100).toFixed(2), devise: 'EUR' },
  libelle: operation.label,
  libelleAAfficher: operation.label,
  labelNumeroCompte: '',
  numeroCompteFormate: '',
  dateEcheance: operation.day,
  operationCategorisable: 'OPERATION_SIMPLE',
  categorisable: false,
  prestationIdAssocie: account.id,
  agregat: false,
  operationsFilles: [],
  misAJour: false,
  virement: operation.isTransfer,
});

/** The categorisation engine works on current accounts only. */
const sourceOf = ({ terms }: Account) => (terms.family === 'COMPTE_A_VUE' ? 'TALLYON' : 'GTC');

const operationId = (number: string, day: Day, technicalId: string) =>
  [number, day.split('-').toReversed().join(''), technicalId].join('/');
