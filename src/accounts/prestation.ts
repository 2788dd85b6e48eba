import type { ServerAnswer } from '@zq/core';
import { enumOf } from '@/shared/customer/enumOf';
import type { ProductType } from './productType';

/** Families of prestations. A prestation is an account or a contract. */
export const PrestationType = enumOf(
  'PRET',
  'COMPTE_A_VUE',
  'COMPTE_EPARGNE',
  'INVESTISSEMENT',
  'EPARGNE_A_TERME',
  'EPARGNE_FINANCIERE',
  'COMPTES_EXTERNES',
);
export type PrestationType = keyof typeof PrestationType;

export const EtatPrestation = enumOf('INDISPONIBLE', 'SUSPENDU', 'AFFICHE', 'ABSENT');
export type EtatPrestation = keyof typeof EtatPrestation;

/** Relation of the customer to an account, such as holder or proxy. */
export const Role = enumOf(
  'TITULAIRE',
  'MANDATAIRE',
  'REPRESENTATION',
  'CLUB_INVESTISSEMENT',
  'AUTRES_COMPTES',
);
export type Role = keyof typeof Role;

export const EtatCarte = enumOf('INDISPONIBLE', 'OPPOSITION', 'AFFICHE', 'INCONNU', 'ABSENT');
export type EtatCarte = keyof typeof EtatCarte;

/** Balances of an account, in units of `devise` and not in cents. */
export type Soldes = {
  soldeActuel?: number | null;
  soldeTotal?: number | null;
  devise: string;
};

/** Bank card, as the list of accounts contains it. */
export type Carte = {
  id?: string | null;
  idTechnique: string;
  labelToDisplay: string;
  labelUtilisateursPrestation?: string | null;
  /** Four groups of digits, or empty. */
  numeroCompteFormate: string;
  numeroCarteTechnique?: string | null;
  /** Product code of the card. It selects the picture. */
  regroupementProduits: string;
  etatCarte: EtatCarte;
  carteDebitDiffere?: boolean | null;
  devise?: string | null;
  montantProchaineEcheance?: number | null;
  dateProchaineEcheanceFormatee?: string | null;
  montantProchaineEcheanceMoisSuivant?: number | null;
  dateProchaineEcheanceMoisSuivantFormatee?: string | null;
  /** Picture and label of a card of the sister bank. Other cards have none. */
  carteHlvDataDTO?: { idHlv?: string | null; labelHlv?: string | null } | null;
};

/**
 * Account or contract. Most fields are optional, because an entry that stands for all loans of a kind has
 * little more than a label.
 */
export type Prestation = {
  typePrestation: PrestationType;
  labelToDisplay: string;
  etatPrestation: EtatPrestation;
  groupeRoleDTO?: Role | null;
  id?: string | null;
  /** Identifies the account in the services for accounts and operations. */
  idTechnique?: string | null;
  /** Identifies the account in the services of the older products. */
  idTechniquePourMobile?: string | null;
  idTechniquePourMobileBase64?: string | null;
  /** Can be a code that the application doesn't know. */
  produit?: ProductType | (string & {}) | null;
  regroupementProduits?: string | null;
  numeroCompteFormate?: string | null;
  libelleOriginal?: string | null;
  soldes?: Soldes | null;
  plafondDefini?: boolean | null;
  montantPlafond?: number | null;
  dateSuspension?: string | number | null;
  cartes?: Carte[] | null;
  assuranceVie?: boolean | null;
  /** True for a retirement plan that belongs to the contract before it in the list. */
  rapprochement?: boolean | null;
  ferme?: boolean | null;
};

export type SoldesParGroupeProduit = {
  solde: number | null;
  devise: string | null;
  groupeProduit: PrestationType | null;
  calculPossible: boolean;
};

/** The customer's accounts of one family, with their total. */
export type SyntheseProduit = {
  groupeProduit: PrestationType | 'none';
  prestations: Prestation[];
  soldesParGroupeProduit: SoldesParGroupeProduit;
  listeSyntheseParRole: unknown[];
  avecMontant: boolean;
  hasGroupeTitulaire: boolean;
  /**
   * True if the customer has home loans or, in the next field, consumer loans. Each kind gets one entry in
   * the list of accounts.
   */
  avecCreditImmo?: boolean | null;
  avecCreditConso?: boolean | null;
};

export type AccountsList = {
  syntheseParGroupeProduit: SyntheseProduit[];
  /** True for a customer of the private bank. */
  banquePrivee: boolean;
};

export type AccountsListAnswer = ServerAnswer<AccountsList>;
