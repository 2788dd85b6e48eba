import type { ServerAnswer } from '@zq/core';
import { enumOf } from '@/shared/customer/enumOf';
import type { ProductType } from './productType';

/** The family of a prestation, the bank's word for an account or a contract. */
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

/** In what capacity the customer sees an account. */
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

/** Amounts are in units of `devise`. */
export type Soldes = {
  soldeActuel?: number | null;
  soldeTotal?: number | null;
  devise: string;
};

/** A bank card, as the account that holds it lists it. */
export type Carte = {
  id?: string | null;
  idTechnique: string;
  labelToDisplay: string;
  labelUtilisateursPrestation?: string | null;
  /** Four groups of digits, or empty. */
  numeroCompteFormate: string;
  numeroCarteTechnique?: string | null;
  /** The card's product: it selects the picture. */
  regroupementProduits: string;
  etatCarte: EtatCarte;
  carteDebitDiffere?: boolean | null;
  devise?: string | null;
  montantProchaineEcheance?: number | null;
  dateProchaineEcheanceFormatee?: string | null;
  montantProchaineEcheanceMoisSuivant?: number | null;
  dateProchaineEcheanceMoisSuivantFormatee?: string | null;
  /** A card of the sister bank has a picture and a label of its own. */
  carteHlvDataDTO?: { idHlv?: string | null; labelHlv?: string | null } | null;
};

/**
 * One account or contract. The entries that stand for all loans of a kind have a label and little else, so that
 * everything which only a real account has may be missing.
 */
export type Prestation = {
  typePrestation: PrestationType;
  labelToDisplay: string;
  etatPrestation: EtatPrestation;
  groupeRoleDTO?: Role | null;
  id?: string | null;
  /** Names the account in the account and operation services. */
  idTechnique?: string | null;
  /** Names it in the services of the older products. */
  idTechniquePourMobile?: string | null;
  idTechniquePourMobileBase64?: string | null;
  /** Codes that the application does not know travel too. */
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
  /** A retirement plan that is shown together with the contract before it. */
  rapprochement?: boolean | null;
  ferme?: boolean | null;
};

export type SoldesParGroupeProduit = {
  solde: number | null;
  devise: string | null;
  groupeProduit: PrestationType | null;
  calculPossible: boolean;
};

/** All the customer's prestations of one family. */
export type SyntheseProduit = {
  groupeProduit: PrestationType | 'none';
  prestations: Prestation[];
  soldesParGroupeProduit: SoldesParGroupeProduit;
  listeSyntheseParRole: unknown[];
  avecMontant: boolean;
  hasGroupeTitulaire: boolean;
  /** The customer has loans that the list does not detail. */
  avecCreditImmo?: boolean | null;
  avecCreditConso?: boolean | null;
};

export type AccountsList = {
  syntheseParGroupeProduit: SyntheseProduit[];
  /** A customer of the private bank. */
  banquePrivee: boolean;
};

export type AccountsListAnswer = ServerAnswer<AccountsList>;
