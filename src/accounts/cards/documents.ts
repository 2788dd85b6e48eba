/*
 * Finds the documents that belong to a card type in a given application. Tables map card types to
 * paths, shelvesOf picks the tables and the site for the application, and linkTo joins the two
 * into a link. A type that is missing from a table gives undefined instead of an error, so callers
 * must handle an absent link. Visibility is decided apart from this, by the rules on card types
 * and by the application.
 */
import type { IconName } from '@zq/components';
import { ENV, type AppType } from '@zq/core';
import { CardTypeId, type CardLink } from './model';
import { isKitReclamationDisplayed, isLinkGuideDisplayed } from './rules';

/**
 * These texts are shown to the customer and also serve as keys, both for the list on the page and
 * for the report names, so each must be unique.
 */
export const UsefulLinksLabels = {
  GUIDE_ASSURANCES_ASSISTANCE: 'Guide assurances et assistance',
  CONDITIONS_GENERALES_CARTE: 'Conditions générales de ma carte',
  KIT_RECLAMATION_EN_LIGNE: 'Kit de réclamation opérations carte en ligne',
  KIT_RECLAMATION: 'Kit de réclamation opérations carte papier',
} as const;

export type UsefulLink = {
  iconSource: IconName;
  label: (typeof UsefulLinksLabels)[keyof typeof UsefulLinksLabels];
  /**
   * Independent of link: an entry can be visible without a document, and an invisible one can
   * still carry a link.
   */
  isVisible: boolean;
  /** Undefined if there is no such document for the card. */
  link?: CardLink;
};

const {
  MASTERCARD_CLASSIQUE,
  MASTERCARD_GOLD,
  PREMIER_VISA,
  RETRAIT_CLASSIQUE,
  RETRAIT_TOVANE,
  VISA_BUSINESS,
  VISA_CLASSIQUE,
  VISA_FLUVIA,
  VISA_GOLD_BUSINESS,
  VISA_INFINITE,
  VISA_PINDRO,
  VISA_SARVENA,
  VISA_SARVENA_MINEUR,
  VISA_SARVENA_MORVEL,
  VISA_SARVENA_SBB,
  VPAY,
  VPAY_BUSINESS,
  VPAY_BUSINESS_ASS,
  VPAY_BUSINESS_SBB,
} = CardTypeId;

/**
 * Paths by card type id. Partial makes a lookup possibly undefined, which forces the check in
 * linkTo.
 */
type Documents = Partial<Record<string, string>>;

/** Assigns the same document to several products. */
const forAll = (types: readonly string[], path: string): Documents =>
  Object.fromEntries(types.map((type) => [type, path]));

/**
 * Common beginnings of the paths for private customers. They have no leading slash, because linkTo
 * puts them after a folder that already ends with one.
 */
const R = 'Nos-engagements/Information-reglementaire/';
const C = 'Banque/Cartes_bancaires/';
const V = `${C}Cartes_Visa/`;
/**
 * These four types share one guide and one set of conditions, so the list is used for both tables.
 */
const sarvena = [VISA_SARVENA, VISA_SARVENA_MINEUR, VISA_SARVENA_SBB, VISA_SARVENA_MORVEL];

const guides: Documents = {
  [VISA_FLUVIA]: `${R}Guide_Visa_Fluvia.pdf`,
  [VISA_CLASSIQUE]: `${V}CB_Visa/Guide_Visa.pdf`,
  [PREMIER_VISA]: `${V}CB_Visa_Premier/Guide_Visa_Premier.pdf`,
  [VISA_INFINITE]: `${V}CB_Visa_Infinite/Guide_Visa_Infinite.pdf`,
  [MASTERCARD_CLASSIQUE]: `${C}Cartes_Mastercard/CB_Mastercard/Guide_Mastercard.pdf`,
  [MASTERCARD_GOLD]: `${C}Cartes_Mastercard/CB-Mastercard-Gold/Guide_Gold_Mastercard.pdf`,
  [VPAY]: `${C}V_PAY/Guide_Visa_VPay.pdf`,
  [RETRAIT_TOVANE]: `${C}Carte-Service-Tovane-Cirrus/Guide_Cirrus.pdf`,
  [VISA_PINDRO]: `${R}Guide_Visa_Pindro.pdf`,
  ...forAll(sarvena, `${V}CB_Visa_Sarvena/Guide_Visa_Sarvena_01-21.pdf`),
};

/**
 * The types here aren't quite those of the guides: RETRAIT_CLASSIQUE has conditions but no guide,
 * so only its guide link is undefined.
 */
const conditions: Documents = {
  [VISA_FLUVIA]: `${R}CG_Fluvia_2020.pdf`,
  ...forAll(
    [VISA_CLASSIQUE, PREMIER_VISA, VISA_INFINITE, MASTERCARD_CLASSIQUE, MASTERCARD_GOLD, VPAY, VISA_PINDRO],
    `${R}03-718407E_235938_CG_Carte_de_paiement.pdf`,
  ),
  [RETRAIT_CLASSIQUE]: `${R}CG_carte_de_retrait_2020.pdf`,
  [RETRAIT_TOVANE]: `${C}Carte-Service-Tovane-Cirrus/CG_Cirrus_2020.pdf`,
  ...forAll(sarvena, `${R}CG_CB_Sarvena.pdf`),
};

/**
 * Unlike the paths for private customers, those from here on start with a slash, because they are
 * appended directly to the address of a site.
 */
const PRO = '/pro/PRO/Repertoire_par_type_de_contenus/Fichier_a_telecharger/Conditions_Generales/';
const proGuides: Documents = {
  ...forAll([VPAY_BUSINESS, VPAY_BUSINESS_ASS, VPAY_BUSINESS_SBB], `${PRO}CB_VPAY_Business.pdf`),
  [VISA_BUSINESS]: `${PRO}CB_Visa_Business.pdf`,
  [VISA_GOLD_BUSINESS]: `${PRO}CB_Visa_Gold_Business.pdf`,
};
const proConditions = forAll(
  [VPAY_BUSINESS_ASS, VPAY_BUSINESS_SBB, VPAY_BUSINESS, VISA_BUSINESS, VISA_GOLD_BUSINESS],
  '/static/pro/Professionnels/Medias/Banque-au-quotidien/CG_business_2020.pdf',
);

const ENT = '/static/ent/Entreprises/Cartes-bancaires/ENT-Cartes-Visa/';
const companyGuides: Documents = {
  [VISA_BUSINESS]: `${ENT}Cartes-CB-Visa-Business/NAA_CB_VISA_BUSINESS.pdf`,
  [VISA_GOLD_BUSINESS]: `${ENT}Cartes-CB-Visa-Gold-Business/NAA_CB_VISA_GOLD_BUSINESS.pdf`,
};
const companyConditions: Documents = {
  [VISA_BUSINESS]: `${ENT}Cartes-CB-Visa-Business/Conditions-Generales-Cartes-Business.pdf`,
  [VISA_GOLD_BUSINESS]: `${ENT}Cartes-CB-Visa-Gold-Business/Conditions-Generales-Cartes_Business.pdf`,
  ...forAll(
    [VPAY_BUSINESS, VPAY_BUSINESS_SBB],
    '/static/ent/Entreprises/Medias/Banque-au-quotidien/CG_business_2020.pdf',
  ),
};

/**
 * The site decides how the path is read. If it is absent, the documents are relative to the folder
 * for private customers; if it is present, the path follows it directly.
 */
type Shelf = { site?: string; documents: Documents };

/**
 * Returns where the documents of each application are. Those for private customers are on the bank's own
 * site.
 */
const shelvesOf = (app: AppType): { guides: Shelf; conditions: Shelf } => {
  const { statics, professionals, companies } = ENV.otherMarkets;
  switch (app) {
    case 'PRI':
      return { guides: { documents: guides }, conditions: { documents: conditions } };
    case 'PRO':
      // Guides and conditions come from two different sites here, which is why each shelf carries
      // its own.
      return {
        guides: { site: statics, documents: proGuides },
        conditions: { site: professionals, documents: proConditions },
      };
    // Takes every application other than PRI and PRO, so a new application type would get the
    // company documents unless it has its own case.
    default:
      return {
        guides: { site: companies, documents: companyGuides },
        conditions: { site: companies, documents: companyConditions },
      };
  }
};

/**
 * Turns a table entry into a link. For PRI, VISA_FLUVIA gives a path below the folder for private
 * customers, with hasHttps false. For PRO, VISA_BUSINESS gives the site followed by the path, with
 * hasHttps true.
 */
const linkTo = ({ site, documents }: Shelf, cardTypeId: string): CardLink | undefined => {
  const path = documents[cardTypeId];
  // Stops before the address is built, since a missing path would otherwise end up in it as the
  // word "undefined".
  if (!path) {
    return undefined;
  }
  return site === undefined
    ? { url: `/static/Particuliers/Medias/Home/${path}`, hasHttps: false }
    : { url: site + path, hasHttps: true };
};

export const getUrlGuideAssurance = (app: AppType, cardTypeId: string): CardLink | undefined =>
  linkTo(shelvesOf(app).guides, cardTypeId);

export const getUrlConditionsGenerales = (app: AppType, cardTypeId: string): CardLink | undefined =>
  linkTo(shelvesOf(app).conditions, cardTypeId);

/**
 * A constant despite its name: the link is the same for each card type and application, so it is
 * used without a call.
 */
export const getUrlKitReclamationEnLigne: CardLink = { url: '/icd/olc/index-authsec.html', hasHttps: false };

/** Returns all links, including those that aren't visible. */
export const getUsefulLinks = ({ app, id }: { app: AppType; id: string }): UsefulLink[] => [
  {
    iconSource: 'card_guide',
    label: UsefulLinksLabels.GUIDE_ASSURANCES_ASSISTANCE,
    isVisible: isLinkGuideDisplayed(id),
    link: getUrlGuideAssurance(app, id),
  },
  {
    iconSource: 'card_conditions-generales',
    label: UsefulLinksLabels.CONDITIONS_GENERALES_CARTE,
    isVisible: true,
    link: getUrlConditionsGenerales(app, id),
  },
  {
    iconSource: 'card_mobile',
    label: UsefulLinksLabels.KIT_RECLAMATION_EN_LIGNE,
    isVisible: app === 'PRO' && isKitReclamationDisplayed(id),
    link: getUrlKitReclamationEnLigne,
  },
];
