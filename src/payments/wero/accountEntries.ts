import { transferAmountOf } from '@/payments/common/amounts';
import type { DebitAccount, RequestAccount } from './services/records';

/** An account in a list, whether it pays or is paid. */
export type WeroAccountEntry = {
  label: string | null;
  numberAccount: string;
  idPrestation: string | null;
  currency?: string | null;
  /** Only if the bank tells it. */
  accountBalance?: number | null;
};

/** One on which money can be asked for. */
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

export const toDebitEntry = ({ solde, ...account }: DebitAccount): WeroAccountEntry => ({
  label: account.libelleCompte,
  numberAccount: account.idTechniqueEmetteurWero,
  idPrestation: account.identifiantPrestation,
  currency: solde?.codeDevise ?? undefined,
  accountBalance: transferAmountOf(solde) ?? undefined,
});

export const toDebitAccount = ({ currency, accountBalance, ...entry }: WeroAccountEntry): DebitAccount => ({
  identifiantPrestation: entry.idPrestation,
  idTechniqueEmetteurWero: entry.numberAccount,
  libelleCompte: entry.label,
  ...(accountBalance != null && {
    solde: {
      // 19.99 × 100 would be 1998.99…
      valeurMontant: Math.round(accountBalance * 100),
      codeDecimalisation: 2,
      codeDevise: currency ?? 'EUR',
    },
  }),
});
