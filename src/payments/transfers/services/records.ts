import type { ServerAnswer } from '@zq/core';
import type { TransferAmount, WrittenAmount } from '@/payments/common/amounts';

/** Account that can pay or receive a transfer. */
export type VupriAccount = {
  /** Technical identifier, in Base64. */
  id: string;
  /** Contract of the account, by which other screens choose it. */
  identifiantPrestation?: string | null;
  iban?: string | null;
  codeBIC?: string | null;
  codeBanque?: string | null;
  codeCompte?: string | null;
  codeProduit?: string | null;
  codeSousProduit?: string | null;
  typeCompte?: string | null;
  /** "S", or "H" for an account outside the SEPA zone. */
  formatCompte?: string | null;
  nomBeneficiaire: string | null;
  libelleToDisplay?: string | null;
  libellePersonnalise: string | null;
  groupeRole?: string | null;
  /** Title of its group in lists. */
  groupeRoleToDisplay?: string | null;
  /** True if its bank takes part in instant transfers. */
  indicateurICB?: boolean | null;
  /** Moment from which it can receive instant transfers. Missing if it already can. */
  dateActivationIP?: string | null;
  soldeToDisplay: string | null;
  montantSoldeIndicatif?: TransferAmount | null;
  montantSoldeVeille?: TransferAmount | null;
};

/** Accounts and days for a transfer, and the types that the bank allows. Days are written "05/03/2026". */
export type TransferAccounts = {
  sctIsAuthorized?: boolean | null;
  instantPaymentIsAuthorized?: boolean | null;
  viperIsAuthorized?: boolean | null;
  vopDisabled?: boolean | null;
  /** True if the customer may send instant transfers. Null if the bank can't say it now. */
  elligibleIP: boolean | null;
  viperData?: {
    available?: boolean | null;
    premiereDateDebutPossible?: string | null;
    derniereDateDebutPossible?: string | null;
  } | null;
  listeEmetteursBeneficiaires: {
    premiereDateExecutionPossible?: string | null;
    derniereDateExecutionPossible?: string | null;
    listeDetailEmetteurs: VupriAccount[];
    listeDetailBeneficiaires: VupriAccount[];
  };
};

/** Result of the VOP for the name that the customer gave. */
export type VerificationOfPayee = {
  status?: string | null;
  nameOfPayee?: string | null;
  clientResponsibilityEngaged?: boolean | null;
};

/** Transfer that the bank has checked and is ready to accept. */
export type CheckedTransfer = {
  /** Identifies the transfer when it is signed and saved. */
  idVirement: string;
  dateComptabilisationPrevisible?: string | null;
  dateDebutViper?: string | null;
  dateFinViper?: string | null;
  dateExecution?: string | null;
  typeVirement?: string | null;
  motif?: string | null;
  montantToDisplay?: WrittenAmount;
  coutVirement?: string | null;
  /** True for a minor's account. The customer then has to confirm that they may make the transfer. */
  topClever?: boolean | null;
  compteBeneficiaire?: {
    libelleToDisplay?: string | null;
    groupeRoleToDisplay?: string | null;
    verificationOfPayee?: VerificationOfPayee | null;
  } | null;
};

/** Entry of the list of orders. */
export type OrderEntry = {
  /** The order's reference. */
  refSI: string;
  statut?: string | null;
  /** One of `TransferType`. */
  type?: string | null;
  wero?: unknown;
  echeanceVirementPermanent?: boolean | null;
  libelleBeneficiaireToDisplay?: string | null;
  montantToDisplay?: WrittenAmount;
  motifDuVirement?: string | null;
  dateToDisplay?: string | null;
};

export type OrdersList = {
  listeDesOrdres: OrderEntry[];
  /** The list has two sources. Each of these flags is true if its source didn't answer. */
  indicateurServiceSvuFailed?: boolean | null;
  indicateurServiceSycaFailed?: boolean | null;
};

export type OrderPayment = { statut?: string | null; dateExecution?: string | null };

/**
 * Details of an order. Days are written "05/03/2026", and missing ones are empty or null.
 * The answer can lack the reference of the order. Screens that change or end the order take it from their
 * route.
 */
export type OrderDetail = {
  statut?: string | null;
  typeVirement?: string | null;
  wero?: unknown;
  montantVirement?: TransferAmount | null;
  montantToDisplay?: WrittenAmount;
  libelleEmetteurToDisplay?: string | null;
  ibanEmetteur?: string | null;
  libelleBeneficiaireToDisplay?: string | null;
  ibanBeneficiaire?: string | null;
  motifVirement?: string | null;
  referencePaiement?: string | null;
  codeRejet?: string | null;
  /** Can hold HTML. */
  libelleMotifRejet?: string | null;
  /** Day of the next payment, or of the only one. */
  dateToDisplay?: string | null;
  firstExecutionDateToDisplay?: string | null;
  lastExecutionDateToDisplay?: string | null;
  deletionDateToDisplay?: string | null;
  nextDueDateRequested?: string | null;
  /** Letter of the rhythm: see `CodePeriodicityToPeriodicityForUpdate`. */
  periodicite?: string | null;
  /** True while the customer may still change or cancel the order. */
  indicateurAnnulable?: boolean | null;
  dateEtHeureLimiteAnnulation?: string | null;
  payments?: OrderPayment[] | null;
  vopDisabled?: boolean | null;
  verificationOfPayee?: VerificationOfPayee | null;
};

/** Permanent transfer, with the first and the last day to which its next payment can be moved. */
export type ModifiableOrder = OrderDetail & {
  firstPossibleNextDueDate?: string | null;
  lastPossibleNextDueDate?: string | null;
};

export type TransferAccountsAnswer = ServerAnswer<TransferAccounts>;
export type CheckAnswer = ServerAnswer<CheckedTransfer>;
export type OrdersListAnswer = ServerAnswer<OrdersList>;
export type OrderDetailAnswer = ServerAnswer<OrderDetail>;
