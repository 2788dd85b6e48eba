import type { Montant } from '@/accounts/montant';

type Compte = {
  idPrestaTech?: string | null;
  libelle?: string | null;
  numero?: string | null;
  solde?: Montant | null;
};

/** Plans, each with the accounts that may pay into it, by the customer's role. */
export type PelListeComptes = {
  /** None without a plan. */
  nombreTotalOccurrence?: number | null;
  groupeCoupleComptes?:
    | {
        /** "TITU", "MAND", "REPR" or another code. */
        groupeRole?: string | null;
        coupleComptes?: ({ beneficiaire?: Compte | null; emetteur?: Compte | null } | null)[] | null;
      }[]
    | null;
};

export type PelVirement = {
  idVirement?: string | null;
  date?: string | null;
  montant?: Montant | null;
  emetteur?: string | null;
  beneficiaire?: string | null;
  motif?: string | null;
};

export type PelHistorique = Record<
  'virementsEnAttente' | 'virementsRealises' | 'virementsRejetes' | 'virementsAnnules',
  PelVirement[]
>;

export type PelDetailVirement = {
  idVirement: string;
  libelleEmetteur?: string | null;
  numeroEmetteur?: string | null;
  libelleBeneficiaire?: string | null;
  numeroBeneficiaire?: string | null;
  montant?: Montant | null;
  /** "REJ" when the bank has refused the transfer, which `messageRejet` explains. */
  etat?: string | null;
  motif?: string | null;
  messageRejet?: string | null;
  dateExec?: string | null;
  annulable?: boolean | null;
  /** Until when it can be cancelled; the time in six digits. */
  dateLimAnnulation?: string | null;
  heureLimAnnulation?: string | null;
};
