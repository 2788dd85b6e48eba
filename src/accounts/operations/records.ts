import type { DateValue, ServerAnswer } from '@zq/core';
import type { Carte } from '@/accounts/prestation';

/** System of the bank that categorised an account's operations. */
export const SourceOperation = {
  Vintage: 'GDB',
  Tallyon: 'TALLYON',
  GTC: 'GTC',
  INCONNU: 'INCONNU',
} as const;
export type SourceOperation = (typeof SourceOperation)[keyof typeof SourceOperation];

export type Categorie = { id: string; lib: string };
export type Tag = { label: string };

/** Booked operation. */
export type OperationCouranteDTO = {
  /** Number of the operation, its date (ddMMyyyy) and the account's technical id, joined by "/". */
  idOpe: string;
  mnt?: number | null;
  libOpe: string;
  libOpeComplet: string;
  operationCategorisable: string;
  categorisable: boolean;
  prestationIdAssocie: string;
  /**
   * Operations inside an aggregate, such as the purchases of a card's monthly debit. Every booked record has
   * this key. Future records never have it.
   */
  listeOpeFilles: OperationCouranteDTO[] | null;
  cat?: Categorie | null;
  ssCat?: Categorie | null;
  dateOpe: DateValue;
  dateChargement?: DateValue | null;
  /** "INTRADAY" for an operation of today that isn't booked yet. */
  statutOperation?: string | null;
  operationType?: SourceOperation | null;
  /** True if the customer has ticked the operation. */
  tagged?: boolean | null;
  tags?: Tag[] | null;
};

/** Future operation. */
export type OperationFutureDTO = {
  idOpe: string;
  montant?: { value: string } | null;
  libelle: string;
  libelleAAfficher: string;
  operationCategorisable?: string | null;
  categorisable: boolean;
  prestationIdAssocie?: string | null;
  agregat?: boolean | null;
  /** Every future record has this key. Booked records never have it. */
  operationsFilles: OperationFutureDTO[] | null;
  dateEcheance: string;
  misAJour?: boolean | null;
  numeroCompteFormate?: string | null;
  labelNumeroCompte?: string | null;
  virement?: boolean | null;
};

export type Devise = { nomDevise: string };

export type RecapitulatifCompte = {
  produit?: string | null;
  /** Account to which the answer belongs. */
  prestationTechniqueId?: string | null;
  cartes?: Carte[] | null;
};

/** The bank can leave out an empty list. */
export type OperationsCourantesAnswer = ServerAnswer<{
  operations?: { operations?: OperationCouranteDTO[] | null } | null;
  devise?: Devise | null;
  operationType?: SourceOperation | null;
  soldePrestationAssociee?: number | null;
  prestationAssocieIsCavTempsReel?: boolean | null;
  recapitulatifCompte?: RecapitulatifCompte | null;
}>;

export type OperationsFuturesAnswer = ServerAnswer<{
  operations?: { operations?: OperationFutureDTO[] | null } | null;
  devise?: Devise | null;
  soldeTotalOperations?: number | null;
}>;

/** Amount that the bank paid back to correct an earlier operation. */
export type RefundOperation = { libelle: string; montant: number | string; dateComptable: string };
export type RefundOperationsAnswer = ServerAnswer<{ operations?: RefundOperation[] | null }>;

/** Newest operations. The home page shows their amounts before the sign-in. */
export type LastOperationsAnswer = ServerAnswer<{
  data: {
    operations: {
      date: number | string;
      montant: { valeur: number; posDecimale: number; devise: string };
    }[];
  };
}>;

export const isOperationCouranteDTO = (record: object): record is OperationCouranteDTO =>
  'listeOpeFilles' in record;

export const isOperationFutureDTO = (record: object): record is OperationFutureDTO =>
  'operationsFilles' in record;

/** True for a card's monthly debit, which groups the card's operations. */
export const isOperationMereCourante = (record: object): record is OperationCouranteDTO =>
  isOperationCouranteDTO(record) && record.operationCategorisable === 'OPERATION_MERE';
