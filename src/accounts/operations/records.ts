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
  cat?: Categorie;
  ssCat?: Categorie;
  dateOpe: DateValue;
  dateChargement?: DateValue;
  /** "INTRADAY": of the day, not booked yet. */
  statutOperation?: string;
  operationType?: SourceOperation;
  /** Ticked by the customer. */
  tagged?: boolean;
  tags?: Tag[];
};

/** An operation to come. */
export type OperationFutureDTO = {
  idOpe: string;
  montant?: { value: string } | null;
  libelle: string;
  libelleAAfficher: string;
  operationCategorisable?: string;
  categorisable: boolean;
  prestationIdAssocie?: string;
  agregat?: boolean;
  /** Every future record has the key, and only future records do. */
  operationsFilles: OperationFutureDTO[] | null;
  dateEcheance: string;
  misAJour?: boolean;
  numeroCompteFormate?: string;
  labelNumeroCompte?: string;
  virement?: boolean;
};

export type Devise = { nomDevise: string };

export type RecapitulatifCompte = {
  produit?: string;
  /** The account that the answer is about. */
  prestationTechniqueId?: string;
  cartes?: Carte[];
};

/** The bank may leave out a list that is empty. */
export type OperationsCourantesAnswer = ServerAnswer<{
  operations?: { operations?: OperationCouranteDTO[] };
  devise?: Devise | null;
  operationType?: SourceOperation;
  soldePrestationAssociee?: number;
  prestationAssocieIsCavTempsReel?: boolean;
  recapitulatifCompte?: RecapitulatifCompte;
}>;

export type OperationsFuturesAnswer = ServerAnswer<{
  operations?: { operations?: OperationFutureDTO[] };
  devise?: Devise | null;
  soldeTotalOperations?: number;
}>;

/** What the bank put right and paid back. */
export type RefundOperation = { libelle: string; montant: number | string; dateComptable: string };
export type RefundOperationsAnswer = ServerAnswer<{ operations?: RefundOperation[] }>;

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
