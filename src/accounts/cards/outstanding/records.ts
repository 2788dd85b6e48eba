import type { ServerAnswer } from '@zq/core';
import type { SourceOperation } from '@/accounts/operations/records';

/** Amount as a text, such as "-45.20". */
type Montant = { value: string };

/** Returns the amount as a number, or NaN if it is missing. */
export const readMontant = (montant?: Montant | null): number => Number.parseFloat(montant?.value ?? '');

/** Purchase that isn't debited yet. */
export type OperationCarte = {
  dateEcheance?: string | null;
  montant?: Montant | null;
  libelle: string;
  cat?: { id: string } | null;
};

/** Debit of a card on one day, with all its purchases. */
export type DebitCarte = {
  dateEcheance: string;
  montant?: Montant | null;
  misAJour?: boolean | null;
  operationsFilles?: OperationCarte[] | null;
};

export type ResumeCarte = {
  devise: string;
  operationType: SourceOperation;
  /** Account that the card debits. */
  prestationIdTechniqueCompteAssocie: string;
  labelToDisplay: string;
};

export type EncoursCarteAnswer = ServerAnswer<{
  operations?: DebitCarte[] | null;
  resumeCarte?: ResumeCarte | null;
  /** True in degraded mode. The search in the account's operations is offered only if this is false. */
  modeDegrade?: boolean | null;
}>;
