import type { DateValue, ServerAnswer } from '@zq/core';
import type { Carte } from '@/accounts/prestation';

/** Which of the bank's engines gave an account's operations their categories. */
export const SourceOperation = {
  Vintage: 'GDB',
  Tallyon: 'TALLYON',
  GTC: 'GTC',
  INCONNU: 'INCONNU',
} as const;
export type SourceOperation = (typeof SourceOperation)[keyof typeof SourceOperation];

export type Categorie = { id: string; lib: string };
export type Tag = { label: string };

/** A booked operation. */
export type OperationCouranteDTO = {
  /** Number of the operation, its date (ddMMyyyy) and the account's technical id, joined by "/". */
  idOpe: string;
  mnt?: number | null;
  libOpe: string;
  libOpeComplet: string;
  operationCategorisable: string;
  categorisable: boolean;
  prestationIdAssocie: string;
  /** What a card's monthly debit is made of. Every booked record has the key, and only booked records do. */
  listeOpeFilles: OperationCouranteDTO[] | null;
  cat?: Categorie | null;
  ssCat?: Categorie | null;
  dateOpe: DateValue;
  dateChargement?: DateValue | null;
  /** "INTRADAY": of the day, not booked yet. */
  statutOperation?: string | null;
  operationType?: SourceOperation | null;
  /** Ticked by the customer. */
  tagged?: boolean | null;
  tags?: Tag[] | null;
};

/** An operation to come. */
export type OperationFutureDTO = {
  idOpe: string;
  montant?: { value: string } | null;
  libelle: string;
  libelleAAfficher: string;
  operationCategorisable?: string | null;
  categorisable: boolean;
  prestationIdAssocie?: string | null;
  agregat?: boolean | null;
  /** Every future record has the key, and only future records do. */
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
  /** The account that the answer is about. */
  prestationTechniqueId?: string | null;
  cartes?: Carte[] | null;
};

/** The bank may leave out a list that is empty. */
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

/** What the bank put right and paid back. */
export type RefundOperation = { libelle: string; montant: number | string; dateComptable: string };
export type RefundOperationsAnswer = ServerAnswer<{ operations?: RefundOperation[] | null }>;

/** The newest operations, as the signed-out home shows their amounts. */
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

/** A card's monthly debit, which groups the card's operations. */
export const isOperationMereCourante = (record: object): record is OperationCouranteDTO =>
  isOperationCouranteDTO(record) && record.operationCategorisable === 'OPERATION_MERE';
