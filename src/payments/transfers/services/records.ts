import type { ServerAnswer } from '@zq/core';
import type { TransferAmount } from '@/payments/common/amounts';

/** An account that may be debited or credited. */
export type VupriAccount = {
  /** Technical identifier, in Base64. */
  id: string;
  /** The contract, by which other screens choose an account. */
  identifiantPrestation: string;
  iban: string;
  codeBIC: string;
  codeBanque: string;
  codeCompte: string;
  codeProduit: string;
  codeSousProduit: string;
  typeCompte: string;
  /** "S", or "H" for an account outside of the SEPA zone. */
  formatCompte: string;
  nomBeneficiaire: string | null;
  libelleToDisplay: string;
  libellePersonnalise: string | null;
  groupeRole: string;
  /** The title under which lists show it. */
  groupeRoleToDisplay: string;
  /** Whether its bank takes part in instant transfers. */
  indicateurICB: boolean;
  /** When instant transfers to it become possible; nothing means at once. */
  dateActivationIP?: string | null;
  soldeToDisplay: string | null;
  montantSoldeIndicatif?: TransferAmount | null;
  montantSoldeVeille?: TransferAmount | null;
};

/** Whom and when the customer may pay; days are written "05/03/2026". */
export type TransferAccounts = {
  sctIsAuthorized: boolean;
  instantPaymentIsAuthorized: boolean;
  viperIsAuthorized: boolean;
  vopDisabled: boolean;
  /** Null while the bank can't tell. */
  elligibleIP: boolean | null;
  viperData: {
    available: boolean;
    premiereDateDebutPossible: string;
    derniereDateDebutPossible: string;
  };
  listeEmetteursBeneficiaires: {
    premiereDateExecutionPossible: string;
    derniereDateExecutionPossible: string;
    listeDetailEmetteurs: VupriAccount[];
    listeDetailBeneficiaires: VupriAccount[];
  };
};

/** What the payee's bank says to the name that the customer has given them. */
export type VerificationOfPayee = {
  status: string;
  nameOfPayee?: string | null;
  clientResponsibilityEngaged?: boolean;
};

/** A transfer that the bank is ready to take. */
export type CheckedTransfer = {
  /** Under which it is signed and saved. */
  idVirement: string;
  dateComptabilisationPrevisible: string;
  dateDebutViper?: string | null;
  dateFinViper?: string | null;
  dateExecution?: string | null;
  typeVirement: string;
  motif: string;
  montantToDisplay: string;
  coutVirement?: string | null;
  /** For a minor's account the customer has to confirm more. */
  topClever?: boolean;
  compteBeneficiaire: {
    libelleToDisplay: string;
    groupeRoleToDisplay?: string;
    verificationOfPayee?: VerificationOfPayee | null;
  };
};

/** An entry of the list of orders. */
export type OrderEntry = {
  /** The order's reference. */
  refSI: string;
  statut: string;
  /** A `TransferType`. */
  type: string;
  wero?: unknown;
  echeanceVirementPermanent?: boolean;
  libelleBeneficiaireToDisplay: string;
  /** "150,50 EUR" */
  montantToDisplay: string;
  motifDuVirement?: string | null;
  dateToDisplay: string;
};

export type OrdersList = {
  listeDesOrdres: OrderEntry[];
  /** One of the two sources of orders did not answer. */
  indicateurServiceSvuFailed: boolean;
  indicateurServiceSycaFailed: boolean;
};

export type OrderPayment = { statut: string; dateExecution: string };

/** An order whole; days are written "05/03/2026", and absent ones are empty or null. */
export type OrderDetail = {
  refSI: string;
  statut: string;
  typeVirement: string;
  wero?: unknown;
  montantVirement?: TransferAmount | null;
  montantToDisplay: string;
  libelleEmetteurToDisplay: string;
  ibanEmetteur: string;
  libelleBeneficiaireToDisplay: string;
  ibanBeneficiaire: string;
  motifVirement?: string | null;
  referencePaiement?: string | null;
  codeRejet?: string | null;
  /** Can hold HTML. */
  libelleMotifRejet?: string | null;
  /** The next execution, or the only one. */
  dateToDisplay: string;
  firstExecutionDateToDisplay?: string | null;
  lastExecutionDateToDisplay?: string | null;
  deletionDateToDisplay?: string | null;
  nextDueDateRequested?: string | null;
  /** A letter: see `CodePeriodicityToPeriodicityForUpdate`. */
  periodicite?: string | null;
  /** Whether the customer may still change or cancel it. */
  indicateurAnnulable: boolean;
  dateEtHeureLimiteAnnulation?: string | null;
  payments?: OrderPayment[] | null;
  vopDisabled?: boolean;
  verificationOfPayee?: VerificationOfPayee | null;
};

/** A permanent transfer with the days between which its next payment can be moved. */
export type ModifiableOrder = OrderDetail & {
  firstPossibleNextDueDate: string;
  lastPossibleNextDueDate: string;
};

export type TransferAccountsAnswer = ServerAnswer<TransferAccounts>;
export type CheckAnswer = ServerAnswer<CheckedTransfer>;
export type OrdersListAnswer = ServerAnswer<OrdersList>;
export type OrderDetailAnswer = ServerAnswer<OrderDetail>;
