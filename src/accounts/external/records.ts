import type { ServerAnswer } from '@zq/core';

/** Account at another bank. */
export type CompteExterne = {
  id: string;
  labelToDisplay: string;
  numeroCompte: string;
  montant: number;
  devise: string;
  /** Already formatted for display. */
  lastBalanceDate: string;
  /** True if the bank has a page with the operations of this account. */
  detail: boolean;
};

/** Connection to another bank. A status without a value is null, never undefined. */
export type BanqueExterne = {
  codeBanque: string;
  libelleBanque: string;
  retrieverId: string;
  compteExterneDtos: CompteExterne[] | null;
  transactionWebscrapingStatus: string | null;
  transactionDsp2Status: string | null;
  dsp2ActionNeeded: boolean;
  dsp2Available: boolean;
  webScrappingAvailable: boolean;
};

export type ExternalAccountsAnswer = ServerAnswer<{
  comptesExternesByBanqueDto?: { banqueDtoList?: BanqueExterne[] | null } | null;
}>;

export const TransactionStatus = {
  COMPLETED: 'COMPLETED',
  SCHEDULED: 'SCHEDULED',
  IN_PROGRESS: 'IN_PROGRESS',
  PENDING: 'PENDING',
  LOGIN_FAILED: 'LOGIN_FAILED',
  TIMEOUT: 'TIMEOUT',
} as const;
export type TransactionStatus = keyof typeof TransactionStatus;

export type Dsp2TransactionAnswer = ServerAnswer<{
  transactionStatus?: TransactionStatus | null;
  /** Page where the customer allows the bank to read their accounts. */
  urlRedirectionDSP2?: string | null;
  /** Needed to ask again while the address is missing. */
  transactionId?: string | null;
}>;

export const selectBanks = ({ donnees }: ExternalAccountsAnswer): BanqueExterne[] =>
  donnees.comptesExternesByBanqueDto?.banqueDtoList ?? [];

export const isDsp2ActionRequired = (bank: BanqueExterne): boolean =>
  bank.dsp2ActionNeeded || (bank.dsp2Available && bank.transactionDsp2Status === 'DSP2_CHECK_ACCOUNT');

export const isWebscrapingActionRequired = (bank: BanqueExterne): boolean =>
  bank.webScrappingAvailable && bank.transactionWebscrapingStatus === 'LOGIN_FAILED';

/** True if the customer must sign in at the other bank before our bank can read anything more. */
export const isSectionDisabled = (bank: BanqueExterne): boolean =>
  isDsp2ActionRequired(bank) || isWebscrapingActionRequired(bank);

export const shouldDisplayButtonAddAccount = (bank: BanqueExterne): boolean =>
  bank.transactionWebscrapingStatus === null ||
  (bank.transactionDsp2Status === null && bank.dsp2ActionNeeded && bank.dsp2Available);
