import type { ServerAnswer } from '@zq/core';
import type { Montant } from '@/accounts/montant';

export type GaugeAmount = Montant;

/** Balance of the account that the gauge follows. All fields are missing if the customer has no gauge. */
export type GaugeInfos = {
  soldeCavInstantane?: GaugeAmount | null;
  soldeCav?: GaugeAmount | null;
  /** Fill of the gauge in percent. A balance outside the thresholds gives a value below 0 or above 100. */
  indexCavInstantane?: number | null;
  indexCav?: number | null;
  encoursCompte?: GaugeAmount | null;
  encoursCarte?: GaugeAmount | null;
  idPrestationTech?: string | null;
};
export type GaugeAnswer = ServerAnswer<GaugeInfos | null>;

export type GaugeCard = { numeroCarte: string; numeroCarteTech: string; libelleCarte?: string | null };

export type GaugeAccount = {
  idPrestation: string;
  idPrestationTech: string;
  libellePrestation: string;
  cartes?: GaugeCard[] | null;
};
export type GaugeAccounts = { comptes: GaugeAccount[] };

export type GaugeSettings = Omit<GaugeAccount, 'cartes'> & {
  [Name in keyof GaugeCard]?: GaugeCard[Name] | null;
} & {
  /** 0 if the gauge is hidden before the sign-in. */
  restitPerso: number;
  /** In whole euros. Missing until the customer has set it. */
  seuilBas?: { valeur: number } | null;
  seuilHaut?: { valeur: number } | null;
};

export type SettingsToSave = {
  /** In whole euros. */
  seuilHaut: number;
  seuilBas: number;
  idPrestationTech: string;
  /** Empty if the account has no card. */
  numeroCarteTech: string;
  etatPerso: number;
  codeAction: 'UPD' | 'ADD';
};
