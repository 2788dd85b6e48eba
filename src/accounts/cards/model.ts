import type { ServerAnswer } from '@zq/core';

const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name.toLowerCase()])) as {
    [Key in Name]: Lowercase<Key>;
  };

/** Card products. The bank can send others, which are in no list of the rules. */
export const CardTypeId = named(
  'VISA_FLUVIA',
  'VISA_CLASSIQUE',
  'VISA_SARVENA',
  'VISA_SARVENA_MORVEL',
  'VISA_SARVENA_SBB',
  'VISA_SARVENA_MINEUR',
  'PREMIER_VISA',
  'RETRAIT_TOVANE',
  'VISA_INFINITE',
  'MASTERCARD_GOLD',
  'MASTERCARD_CLASSIQUE',
  'RETRAIT_CLASSIQUE',
  'VISA_PINDRO',
  'VPAY',
  'VPAY_SBB',
  'VPAY_MORVEL',
  'VPAY_MINEUR',
  'CB_NATIONALE_BUSINESS',
  'VISA_BUSINESS',
  'VISA_GOLD_BUSINESS',
  'VPAY_BUSINESS',
  'VPAY_BUSINESS_ASS',
  'VPAY_BUSINESS_SBB',
  'VPAY_BUSINESS_SBB_ASS',
  'VISA_ELECTRON',
  'VISA_CLASSIC_DD',
  'VISA_CLASSIC_DI',
  'VISA_CLASSIC_CREDIT_DD',
  'VISA_CLASSIC_CREDIT_DI',
  'VISA_PREMIER_DD',
  'VISA_PREMIER_DI',
  'VISA_PREMIER_CREDIT_DD',
  'VISA_PREMIER_CREDIT_DI',
  'VISA_PLATINUM_DD',
  'VISA_PLATINUM_DI',
  'VISA_PLATINUM_CREDIT_DD',
  'VISA_PLATINUM_CREDIT_DI',
  'VISA_INFINITE_DD',
  'VISA_INFINITE_DI',
  'PRIVATIF_RETRAIT_INTERNE',
  'MASTERCARD_BUSINESS_SOLUTION',
  'MASTERCARD_BUSINESS_ESSENTIELLE_DD',
  'MASTERCARD_BUSINESS_ESSENTIELLE_DI',
  'MASTERCARD_BUSINESS_PREMIUM_DD',
  'MASTERCARD_BUSINESS_PREMIUM_DI',
  'MASTERCARD_BUSINESS_EXECUTIVE_DD',
  'MASTERCARD_BUSINESS_EXECUTIVE_DI',
);

export const CardStatus = {
  ACTIVE: 'active',
  OPPOSED: 'opposition',
  PENDING_CANCELLATION: 'instance_annulation',
  IMMEDIATE_CANCELLATION: 'annulation_immediate',
  RENEWED: 'carte_renouvelee',
} as const;

/** Codes of special pictures, most of which the bank offers with partners. */
export const CardCodeVisuel = {
  OPTION_BUSINESS_CLASS: '259',
  OPTION_ESSORIA: '299',
  OPTION_ESSORIA_GOLD: '300',
  OPTION_BREVAN: '330',
  OPTION_BREVAN_GOLD: '331',
} as const;

export const CodeTypeDebit = { IMMEDIATE: 'immediat', DEFERRED: 'differe' } as const;

/** Relation of a person to the account that a card debits. */
export const CodeTypeRole = {
  TITULAIRE: '10',
  CO_TITULAIRE: '20',
  MANDATAIRE_DE_PARTICULIER: '30',
  MANDATAIRE_DE_PERSONNE_MORALE: '40',
  REPRESENTANT_LEGAL: 'J',
  PRLI: 'PRLI',
  PRESIDENT: 'PRES',
  TRESORIER: 'TRE',
  GERANT: 'GT',
  MEMBRE: 'MBRE',
  MEMBRE_CI: 'MBCI',
} as const;

export const SansContact = {
  ACTIF: 'actif',
  INACTIF: 'inactif',
  EN_COURS_DE_DESACTIVATION: 'en_cours_desactivation',
  EN_COURS_D_ACTIVATION: 'en_cours_activation',
} as const;

export type CardAmount = {
  valeurMontant: number;
  /** The amount as the bank formats it, such as "1 500,00". */
  formattedValeurMontant: string;
  devise: { id: string; symbole: string };
};

/**
 * Page or document. `url` is a complete address if `hasHttps` is true, and otherwise a path on the bank's
 * site.
 */
export type CardLink = { url: string; hasHttps: boolean; openLinkInExternalBrowser?: boolean };

/** Card in the list of cards. */
export type ListedCard = {
  aliasCarte: string;
  typeCarte: { id: string; libelle: string };
  statutId: string;
  typeDebitId?: string;
  numeroCarteLastDigits: string;
  numeroCompteLastDigits: string;
  codeVisuel?: string;
  eligibleECarteBleue: boolean;
  ecarteBleue: boolean;
  idPMTechnique?: string;
};

/** Card with all its details. */
export type Card = Omit<ListedCard, 'eligibleECarteBleue' | 'ecarteBleue'> & {
  idPrestation: string;
  idPrestationTechnique: string;
  /** Account that the card debits. */
  numeroCompteTechnique: string;
  /** True if the customer has locked the card. They can unlock it at any time. */
  verrouillee: boolean;
  /** False for a new card that has not been used yet. */
  activee: boolean;
  facturable: boolean;
  /** Name of the holder, as printed on the card. */
  embossage: string;
  /** Number of countries for which the customer has declared a journey. */
  nombrePays: number;
  optionRetraitId?: string;
  montantEncours?: CardAmount;
  jourEcheance?: number;
  options?: {
    credit?: boolean;
    ecarteBleue?: boolean;
    cryptoDynamique?: boolean;
    collectionBusiness?: boolean;
    collectionEntrepreneursBrevane?: boolean;
    collectionEntrepreneursEssoria?: boolean;
    sansContactId?: string;
  };
  /** The card isn't eligible for anything that is missing here. */
  eligibilites?: {
    options?: { eligibleECarteBleue?: boolean };
    enrolement?: { tokens?: string[] };
    wallet?: { eligible?: boolean; devices?: { idCarteWallet: string }[] };
  };
  doubleAvantage?: DoubleAdvantageRecord;
};

/** Discounts on a card's annual fee for members of Calypo Pro. */
export type DoubleAdvantageRecord = {
  pourcentageReductionCalypoPro: number;
  pourcentageReductionSuppl: number;
  montantDepenses: CardAmount;
  montantSeuilDepenses: CardAmount;
  dateRazComptabilisation: string;
  dateDebutComptabilisation: string;
  dateMontantDepenses: string;
};

/**
 * Card as other screens and links name it: by its alias, by its technical number, or by an address that
 * contains this number.
 */
export type NamedCard = Partial<Omit<ListedCard, 'aliasCarte'>> & {
  aliasCarte?: string | null;
  numeroCarteTechnique?: string;
  caracURL?: string;
  idPrestationTechnique?: string;
  numeroCompteTechnique?: string;
};

/** Ceilings of a card. Missing amounts aren't shown. */
export type Ceilings = {
  montantCapacitePaiement?: CardAmount;
  montantEncoursPlafondPaiement?: CardAmount;
  montantRestantEncoursPlafondPaiement?: CardAmount;
  /** Percentage that is used, although the name says "remaining". */
  pourcentageRestantAConsommerPaiement?: number;
  capacitePaiementExceptionnel?: boolean;
  dateFinCapacitePaiement?: string;
  montantAutorisationRetraitZQ?: CardAmount;
  capaciteRetraitExceptionnel?: boolean;
  dateFinCapaciteRetrait?: string;
  montantRetraitEtranger?: CardAmount;
  montantRetraitInterBancaire?: CardAmount;
};

export type CardListAnswer = ServerAnswer<ListedCard[]>;
export type CardDetailAnswer = ServerAnswer<Card>;
export type CeilingsAnswer = ServerAnswer<Ceilings>;
