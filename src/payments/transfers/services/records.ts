import type { ServerAnswer } from '@zq/core';
import type { TransferAmount } from '@/payments/common/amounts';

/** An account that may be debited or credited. */
export type VupriAccount = {
  /** Technical identifier, in Base64. */
  id: string;
  /** The contract, by which other screens choose an account. */
  identifiantPrestation?: string | null;
  iban?: string | null;
  codeBIC?: string | null;
  codeBanque?: string | null;
  codeCompte?: string | null;
  codeProduit?: string | null;
  codeSousProduit?: string | null;
  typeCompte?: string | null;
  /** "S", or "H" for an account outside of the SEPA zone. */
  formatCompte?: string | null;
  nomBeneficiaire: string | null;
  libelleToDisplay?: string | null;
  libellePersonnalise: string | null;
  groupeRole?: string | null;
  /** The title under which lists show it. */
  groupeRoleToDisplay?: string | null;
  /** Whether its bank takes part in instant transfers. */
  indicateurICB?: boolean | null;
  /** When instant transfers to it become possible; nothing means at once. */
  dateActivationIP?: string | null;
  soldeToDisplay: string | null;
  montantSoldeIndicatif?: TransferAmount | null;
  montantSoldeVeille?: TransferAmount | null;
};

/** Whom and when the customer may pay; days are written "05/03/2026". */
export type TransferAccounts = {
  sctIsAuthorized?: boolean | null;
  instantPaymentIsAuthorized?: boolean | null;
  viperIsAuthorized?: boolean | null;
  vopDisabled?: boolean | null;
  /** Null while the bank can't tell. */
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

/** What the payee's bank says to the name that the customer has given them. */
export type VerificationOfPayee = {
  status?: string | null;
  nameOfPayee?: string | null;
  clientResponsibilityEngaged?: boolean | null;
};

/** A transfer that the bank is ready to take. */
export type CheckedTransfer = {
  /** Under which it is signed and saved. */
  idVirement: string;
  dateComptabilisationPrevisible?: string | null;
  dateDebutViper?: string | null;
  dateFinViper?: string | null;
  dateExecution?: string | null;
  typeVirement?: string | null;
  motif?: string | null;
  montantToDisplay?: string | null;
  coutVirement?: string | null;
  /** For a minor's account the customer has to confirm more. */
  topClever?: boolean | null;
  compteBeneficiaire?: {
    libelleToDisplay?: string | null;
    groupeRoleToDisplay?: string | null;
    verificationOfPayee?: VerificationOfPayee | null;
  } | null;
};

/** An entry of the list of orders. */
export type OrderEntry = {
  /** The order's reference. */
  refSI: string;
  statut?: string | null;
  /** A `TransferType`. */
  type?: string | null;
  wero?: unknown;
  echeanceVirementPermanent?: boolean | null;
  libelleBeneficiaireToDisplay?: string | null;
  /** "150,50 EUR" */
  montantToDisplay?: string | null;
  motifDuVirement?: string | null;
  dateToDisplay?: string | null;
};

export type OrdersList = {
  listeDesOrdres: OrderEntry[];
  /** One of the two sources of orders did not answer. */
  indicateurServiceSvuFailed?: boolean | null;
  indicateurServiceSycaFailed?: boolean | null;
};

export type OrderPayment = { statut?: string | null; dateExecution?: string | null };

/**
 * An order whole; days are written "05/03/2026", and absent ones are empty or null. The answer can lack the order's
 * reference, so whoever changes or ends the order takes it from the route.
 */
export type OrderDetail = {
  statut?: string | null;
  typeVirement?: string | null;
  wero?: unknown;
  montantVirement?: TransferAmount | null;
  montantToDisplay?: string | null;
  libelleEmetteurToDisplay?: string | null;
  ibanEmetteur?: string | null;
  libelleBeneficiaireToDisplay?: string | null;
  ibanBeneficiaire?: string | null;
  motifVirement?: string | null;
  referencePaiement?: string | null;
  codeRejet?: string | null;
  /** Can hold HTML. */
  libelleMotifRejet?: string | null;
  /** The next execution, or the only one. */
  dateToDisplay?: string | null;
  firstExecutionDateToDisplay?: string | null;
  lastExecutionDateToDisplay?: string | null;
  deletionDateToDisplay?: string | null;
  nextDueDateRequested?: string | null;
  /** A letter: see `CodePeriodicityToPeriodicityForUpdate`. */
  periodicite?: string | null;
  /** Whether the customer may still change or cancel it. */
  indicateurAnnulable?: boolean | null;
  dateEtHeureLimiteAnnulation?: string | null;
  payments?: OrderPayment[] | null;
  vopDisabled?: boolean | null;
  verificationOfPayee?: VerificationOfPayee | null;
};

/** A permanent transfer with the days between which its next payment can be moved. */
export type ModifiableOrder = OrderDetail & {
  firstPossibleNextDueDate?: string | null;
  lastPossibleNextDueDate?: string | null;
};

export type TransferAccountsAnswer = ServerAnswer<TransferAccounts>;
export type CheckAnswer = ServerAnswer<CheckedTransfer>;
export type OrdersListAnswer = ServerAnswer<OrdersList>;
export type OrderDetailAnswer = ServerAnswer<OrderDetail>;
