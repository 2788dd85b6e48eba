import type { ServerAnswer } from '@zq/core';
import type { SourceOperation } from '@/accounts/operations/records';

/** Amounts travel as text: "-45.20". */
type Montant = { value: string };

/** No number where the bank does not tell the amount. */
export const readMontant = (montant?: Montant | null): number => Number.parseFloat(montant?.value ?? '');

/** A purchase that is not debited yet. */
export type OperationCarte = {
  dateEcheance?: string | null;
  montant?: Montant | null;
  libelle: string;
  cat?: { id: string } | null;
};

/** What the card will debit at once on a day. */
export type DebitCarte = {
  dateEcheance: string;
  montant?: Montant | null;
  misAJour?: boolean | null;
  operationsFilles?: OperationCarte[] | null;
};

export type ResumeCarte = {
  devise: string;
  operationType: SourceOperation;
  /** The account from which the card takes its debits. */
  prestationIdTechniqueCompteAssocie: string;
  labelToDisplay: string;
};

export type EncoursCarteAnswer = ServerAnswer<{
  operations?: DebitCarte[] | null;
  resumeCarte?: ResumeCarte | null;
  /** Only where this is false does the bank vouch for a search among the account's operations. */
  modeDegrade?: boolean | null;
}>;
