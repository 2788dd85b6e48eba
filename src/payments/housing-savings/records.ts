import type { Montant } from '@/accounts/montant';

type Compte = { idPrestaTech: string; libelle: string; numero: string; solde?: Montant | null };

/** Plans, each with the accounts that may pay into it, by the customer's role. */
export type PelListeComptes = {
  /** None without a plan. */
  nombreTotalOccurrence: number;
  groupeCoupleComptes: {
    /** "TITU", "MAND", "REPR" or another code. */
    groupeRole: string;
    coupleComptes: { beneficiaire: Compte; emetteur: Compte }[];
  }[];
};

export type PelVirement = {
  idVirement: string;
  date: string;
  montant?: Montant | null;
  emetteur: string;
  beneficiaire: string;
  motif: string;
};

export type PelHistorique = Record<
  'virementsEnAttente' | 'virementsRealises' | 'virementsRejetes' | 'virementsAnnules',
  PelVirement[]
>;

export type PelDetailVirement = {
  idVirement: string;
  libelleEmetteur: string;
  numeroEmetteur: string;
  libelleBeneficiaire: string;
  numeroBeneficiaire: string;
  montant?: Montant | null;
  /** "REJ" when the bank has refused the transfer, which `messageRejet` explains. */
  etat: string;
  motif: string;
  messageRejet?: string | null;
  dateExec: string;
  annulable: boolean;
  /** Until when it can be cancelled; the time in six digits. */
  dateLimAnnulation?: string | null;
  heureLimAnnulation?: string | null;
};
