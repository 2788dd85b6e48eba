import type { ServerAnswer } from '@zq/core';

const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name.toLowerCase()])) as {
    [Key in Name]: Lowercase<Key>;
  };

/** The products. The bank can send others: they belong to none of the rules. */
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

/** Faces that the bank makes with partners. */
export const CardCodeVisuel = {
  OPTION_BUSINESS_CLASS: '259',
  OPTION_ESSORIA: '299',
  OPTION_ESSORIA_GOLD: '300',
  OPTION_BREVAN: '330',
  OPTION_BREVAN_GOLD: '331',
} as const;

export const CodeTypeDebit = { IMMEDIATE: 'immediat', DEFERRED: 'differe' } as const;

/** What somebody is to the account that a card is debited from. */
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
  /** "1 500,00", shown as it comes. */
  formattedValeurMontant: string;
  devise: { id: string; symbole: string };
};

/** A page or a document: a path of the bank's site, or a complete address. */
export type CardLink = { url: string; hasHttps: boolean; openLinkInExternalBrowser?: boolean };

/** An entry of the card list. */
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

/** A card whole. */
export type Card = Omit<ListedCard, 'eligibleECarteBleue' | 'ecarteBleue'> & {
  idPrestation: string;
  idPrestationTechnique: string;
  /** The account that it is debited from. */
  numeroCompteTechnique: string;
  /** Locked by the customer, for as long as they want. */
  verrouillee: boolean;
  /** False for a new card that has not been used yet. */
  activee: boolean;
  facturable: boolean;
  /** The holder's name as it stands on the card. */
  embossage: string;
  /** How many countries the customer travels to. */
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
  /** What is missing the card has no right to. */
  eligibilites?: {
    options?: { eligibleECarteBleue?: boolean };
    enrolement?: { tokens?: string[] };
    wallet?: { eligible?: boolean; devices?: { idCarteWallet: string }[] };
  };
  doubleAvantage?: DoubleAdvantageRecord;
};

/** The discount on a card's fee for those who have the account package. */
export type DoubleAdvantageRecord = {
  pourcentageReductionCalypoPro: number;
  pourcentageReductionSuppl: number;
  montantDepenses: CardAmount;
  montantSeuilDepenses: CardAmount;
  dateRazComptabilisation: string;
  dateDebutComptabilisation: string;
  dateMontantDepenses: string;
};

/** How other screens and links name a card: by its alias, its technical number, or an address that holds the latter. */
export type NamedCard = Partial<Omit<ListedCard, 'aliasCarte'>> & {
  aliasCarte?: string | null;
  numeroCarteTechnique?: string;
  caracURL?: string;
  idPrestationTechnique?: string;
  numeroCompteTechnique?: string;
};

/** What the bank does not tell is not shown. */
export type Ceilings = {
  montantCapacitePaiement?: CardAmount;
  montantEncoursPlafondPaiement?: CardAmount;
  montantRestantEncoursPlafondPaiement?: CardAmount;
  /** The share that is used, whatever its name says. */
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
