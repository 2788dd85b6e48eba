import type { Montant } from '@/accounts/montant';

type Compte = {
  idPrestaTech?: string | null;
  libelle?: string | null;
  numero?: string | null;
  solde?: Montant | null;
};

/** Plans with the accounts that can pay into them, grouped by the customer's role. */
export type PelListeComptes = {
  /** Number of pairs. 0 or missing if the customer has no plan. */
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
  /** Day such as "2026-12-31", or a time stamp. */
  date?: string | number | null;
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
  /** "REJ" if the bank has refused the payment. `messageRejet` then says why. */
  etat?: string | null;
  motif?: string | null;
  messageRejet?: string | null;
  dateExec?: string | null;
  annulable?: boolean | null;
  /** Last day on which the customer can cancel the payment. */
  dateLimAnnulation?: string | null;
  /** Time on that day, for example "180000". */
  heureLimAnnulation?: string | null;
};
