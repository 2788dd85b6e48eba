/*
 * Converts account records to the entries that lists show, and back again once an entry is chosen.
 * The pair for requests only renames fields. The pair for debits also converts the balance: one
 * plain number in the entry, an amount with its count of decimals and its currency in the record.
 */
import { transferAmountOf } from '@/payments/common/amounts';
import type { DebitAccount, RequestAccount } from './services/records';

/** Account in a list: one that pays, or one that receives money. */
export type WeroAccountEntry = {
  label: string | null;
  /**
   * Holds `idCompte` for a request and `idTechniqueEmetteurWero` for a payment, so an entry must
   * go back through the converter of its own kind.
   */
  numberAccount: string;
  idPrestation: string | null;
  currency?: string | null;
  /** Missing if the bank doesn't send it. */
  accountBalance?: number | null;
};

/** Account that can receive the money of a request. */
export type RequestAccountEntry = WeroAccountEntry &
  Required<Pick<WeroAccountEntry, 'currency' | 'accountBalance'>> &
  Pick<RequestAccount, 'idEpiMoyenPaiement'>;

export const toRequestEntry = (account: RequestAccount): RequestAccountEntry => ({
  label: account.libelle,
  numberAccount: account.idCompte,
  currency: account.currency,
  accountBalance: account.solde,
  idEpiMoyenPaiement: account.idEpiMoyenPaiement,
  idPrestation: account.idPrestation,
});

export const toRequestAccount = (entry: RequestAccountEntry): RequestAccount => ({
  currency: entry.currency,
  idEpiMoyenPaiement: entry.idEpiMoyenPaiement,
  idCompte: entry.numberAccount,
  solde: entry.accountBalance,
  libelle: entry.label,
  idPrestation: entry.idPrestation,
});

/**
 * Takes `solde` apart from the rest, because its currency and its amount become two separate
 * fields.
 */
export const toDebitEntry = ({ solde, ...account }: DebitAccount): WeroAccountEntry => ({
  label: account.libelleCompte,
  numberAccount: account.idTechniqueEmetteurWero,
  idPrestation: account.identifiantPrestation,
  currency: solde?.codeDevise ?? undefined,
  accountBalance: transferAmountOf(solde) ?? undefined,
});

/**
 * A balance of 0 passes the `!= null` check and is kept. A missing one leaves out `solde`
 * altogether, since spreading `false` adds no key. For example, 12.5 becomes 1250 with two
 * decimals.
 */
export const toDebitAccount = ({ currency, accountBalance, ...entry }: WeroAccountEntry): DebitAccount => ({
  identifiantPrestation: entry.idPrestation,
  idTechniqueEmetteurWero: entry.numberAccount,
  libelleCompte: entry.label,
  ...(accountBalance != null && {
    solde: {
      // Rounds, because 19.99 × 100 is 1998.99….
      valeurMontant: Math.round(accountBalance * 100),
      codeDecimalisation: 2,
      codeDevise: currency ?? 'EUR',
    },
  }),
});
