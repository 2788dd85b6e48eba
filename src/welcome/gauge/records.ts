import type { ServerAnswer } from '@zq/core';
import type { Montant } from '@/accounts/montant';

export type GaugeAmount = Montant;

/** The account that the gauge follows; a customer without a gauge has none of it. */
export type GaugeInfos = {
  soldeCavInstantane?: GaugeAmount | null;
  soldeCav?: GaugeAmount | null;
  /** How full the gauge is, in percent; below 0 and above 100 where the balance lies outside the thresholds. */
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
  /** Not 0 while the gauge shows before the sign-in. */
  restitPerso: number;
  /** In whole euros; missing when never set. */
  seuilBas?: { valeur: number } | null;
  seuilHaut?: { valeur: number } | null;
};

export type SettingsToSave = {
  /** In whole euros. */
  seuilHaut: number;
  seuilBas: number;
  idPrestationTech: string;
  /** Empty without a card. */
  numeroCarteTech: string;
  etatPerso: number;
  codeAction: 'UPD' | 'ADD';
};
