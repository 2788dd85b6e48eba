/*
 * Builds fixed answers in the shape of the bank's: three booked operations and a future one. Each
 * call makes new records, but `commun` and `devise` are the same objects in all answers, so
 * changing them in one answer changes the others.
 */
import type {
  OperationCouranteDTO,
  OperationFutureDTO,
  OperationsCourantesAnswer,
  OperationsFuturesAnswer,
} from './records';

const commun = { statut: 'OK', raison: null, action: null, origine: 'CBO' };
const devise = { nomDevise: 'EUR' };

/** Returns invented operations, for builds without a bank. */
export const sampleOperations = (): OperationsCourantesAnswer => ({
  commun,
  donnees: {
    devise,
    operationType: 'TALLYON',
    soldePrestationAssociee: 1234.5,
    recapitulatifCompte: { produit: 'COMPTE_BANCAIRE', cartes: [] },
    operations: {
      operations: [
        booked('1', '2024-01-15', 'VIREMENT SALAIRE', 2150, '16'),
        booked('2', '2024-01-15', 'BOULANGERIE DU MARCHE', -4.2, '12'),
        booked('3', '2024-01-12', 'LOYER JANVIER', -780, '5'),
      ],
    },
  },
});

/**
 * The total repeats the amount of the single record, -45.9 for '-45.90', so change both together.
 */
export const sampleFutureOperations = (): OperationsFuturesAnswer => ({
  commun,
  donnees: {
    devise,
    soldeTotalOperations: -45.9,
    operations: { operations: [future('4', '2024-01-20', 'ELECTRICITE', '-45.90')] },
  },
});

/**
 * Joins the id in the bank's form: '1' gives '1/15012024/SAMPLE', which ends with the account's
 * id. `listeOpeFilles` has to stay even though it is empty, because `isOperationCouranteDTO` looks
 * for the key.
 */
const booked = (
  number: string,
  dateOpe: string,
  libOpe: string,
  mnt: number,
  category: string,
): OperationCouranteDTO => ({
  idOpe: `${number}/15012024/SAMPLE`,
  mnt,
  libOpe,
  libOpeComplet: libOpe,
  operationCategorisable: 'OPERATION_COURANTE',
  categorisable: true,
  prestationIdAssocie: 'SAMPLE',
  listeOpeFilles: [],
  cat: { id: category, lib: '' },
  dateOpe,
});

/**
 * Unlike `mnt`, the amount is text. The key `operationsFilles` marks the record as a future one
 * for `isOperationFutureDTO`.
 */
const future = (idOpe: string, dateEcheance: string, libelle: string, value: string): OperationFutureDTO => ({
  idOpe,
  montant: { value },
  libelle,
  libelleAAfficher: libelle,
  categorisable: false,
  operationsFilles: [],
  dateEcheance,
});
