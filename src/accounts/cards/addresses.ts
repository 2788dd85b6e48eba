/*
 * Builds the addresses of the web pages on which a customer manages a card. Small helpers each
 * make one encoded parameter, and named turns a page into a function that appends them. Some
 * functions return a plain path as a string; those for contactless payment and for options return
 * a CardLink, whose hasHttps is false for a path on the site and true for an address that starts
 * from a base in ENV. getWebViewUrl picks the link of an option, first by application and then by
 * option. The module keeps no state of its own.
 */
import { ENV, encodeText, getAppType, type AppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { CardTypeId, SansContact, type Card, type CardLink } from './model';

/**
 * Fields that identify a card in an address. After "#", they aren't sent to the bank, but the script of the
 * page reads them.
 */
type Named = { aliasCarte: string; idPMTechnique?: string };
type Contract = Named & { idPrestationTechnique: string };

const encode = encodeText;
/**
 * Has no separator in front, so the caller writes the "?" or "&". The alias "a+/=" becomes
 * "a%2B%2F%3D"; unencoded, its "+" could be read as a space.
 */
const aliasOf = ({ aliasCarte }: { aliasCarte: string }) => `b64e200_aliasCarte=${encode(aliasCarte)}`;
const contractOf = ({ idPrestationTechnique }: { idPrestationTechnique: string }) =>
  `b64e200_prestationIdTechnique=${encode(idPrestationTechnique)}`;
/**
 * Unlike the two helpers above, this one brings its own "&" and returns an empty text without an
 * identifier. So it can follow any parameter without a check, but can't be the first one.
 */
const companyOf = (idPMTechnique?: string) =>
  idPMTechnique ? `&b64e200_idPMTechnique=${encode(idPMTechnique)}` : '';

/** Returns the parameter for the company of a card. Only the application for professionals adds it. */
const withCompany = ({ idPMTechnique }: Pick<Named, 'idPMTechnique'>) =>
  getAppType(ZQDeviceInfo.APP_ID) === 'PRO' ? companyOf(idPMTechnique) : '';

/**
 * The constants below are built when the module loads, but the application is checked later, when
 * the returned function gets a card. The page must not contain a "?" yet, because one is added
 * here.
 */
const named = (page: string) => (card: Named) => `${page}?${aliasOf(card)}${withCompany(card)}`;

const MEANS_OF_PAYMENT = '/ouvrir-compte-bancaire-en-ligne/moyens-paiement';
const OPTIONS = `${MEANS_OF_PAYMENT}/personnaliser-carte-bancaire`;

export const getUrlDematPin = (card: Contract): string =>
  `/icd/gkb/demat-code-pin-authsec.html#/demat-code-pin-rappel-secu?${contractOf(card)}&${aliasOf(card)}${withCompany(card)}`;
export const getUrlActivationCarte = named('/icd/gkb/activation-carte-authsec.html#/form');
export const getUrlVirtualCard = named('/icd/gkb/hub-cartes-virtuelles-authsec.html#/list');
export const getUrlSubscribeOptionCrypto = named(`${OPTIONS}/option-crypto-dynamique`);
export const getUrlSubscribeOptionInter = named(
  `${OPTIONS}/option-internationale-frais-virements-paiements-etranger`,
);
export const getUrlSubscribeOptionCollection = named(
  '/icd/sfo/catalogue-collection-authsec.html#/catalogue-collection-option',
);
export const getUrlSubscribeAllOptions = named(OPTIONS);

/**
 * Never adds the identifier of a company, whatever the application. The device is encoded because
 * a name such as "Apple Watch" contains a space.
 */
export const getUrlEnrolement = (pass: {
  aliasCarte: string;
  passSerialNumber: string;
  device: string;
}): string =>
  `/icd/gkb/enrol-carte-ident.html#/form?an200_passSerialNumber=${encode(pass.passSerialNumber)}&${aliasOf(pass)}&an200_device=${encode(pass.device)}`;

/**
 * Leads from a product to the next one up: VISA_CLASSIQUE to the Premier page, PREMIER_VISA to the
 * Infinite page. A product without an entry, such as "visa_infinite", has no page.
 */
const betterCards: Partial<Record<string, string>> = {
  [CardTypeId.VISA_SARVENA]: 'cartes-visa/cb-visa-classic',
  [CardTypeId.VISA_CLASSIQUE]: 'cartes-visa/cb-visa-premier',
  [CardTypeId.MASTERCARD_CLASSIQUE]: 'cartes-bancaires-mastercard/cb-gold-mastercard',
  [CardTypeId.PREMIER_VISA]: 'cartes-visa/cb-visa-infinite',
};

/** Returns the page of the card that the customer could get instead of this one. */
export const getUrlByTypeCard = (cardTypeId: string): string | undefined => {
  const page = betterCards[cardTypeId];
  // Without this check, a product that has no entry would give a path ending in "undefined".
  return page && `${MEANS_OF_PAYMENT}/${page}`;
};

export const getUrlChangeCard = ({ cardTypeId, ...card }: Named & { cardTypeId: string }): string =>
  named(getUrlByTypeCard(cardTypeId) ?? '')(card);

/**
 * Uses companyOf directly, so a given company is added in every application, not just in the one
 * for professionals: "p+m" gives "&b64e200_idPMTechnique=p%2Bm".
 */
export const parametrerMaCarte = (
  idPrestationTechnique: string,
  aliasCarte: string,
  idPMTechnique?: string,
): string =>
  `/icd/gkb/parametrage-carte-authsec.html#/parametrage-edit?${contractOf({ idPrestationTechnique })}&${aliasOf({ aliasCarte })}${companyOf(idPMTechnique)}`;

/**
 * Returns the page on which the customer declares a journey. It doesn't decode its parameters, so they aren't
 * encoded.
 */
export const declarerVoyage = ({
  idPrestationTechnique,
  aliasCarte,
}: Pick<Card, 'idPrestationTechnique' | 'aliasCarte'>): string =>
  `/icd/gkb/derogation-carte-authsec.html#/derogation-intro?b64e200_prestationIdTechnique=${idPrestationTechnique}&b64e200_aliasCarte=${aliasCarte}`;

type Contactless = { sansContact?: string; idPrestation?: string; numeroCarte?: string };

/**
 * Maps the present state to the one to request, which is its opposite: an active card asks for
 * "0", an inactive one for "1". A change in progress has no entry and therefore gets no link.
 */
const WANTED_STATES: Partial<Record<string, string>> = {
  [SansContact.ACTIF]: '0',
  [SansContact.INACTIF]: '1',
};

/**
 * Returns the page that switches contactless payment on or off, or undefined while such a change is in
 * progress.
 */
export const getUrlPriSansContact = ({
  sansContact = '',
  idPrestation = '',
  numeroCarte = '',
}: Contactless): CardLink | undefined => {
  const state = WANTED_STATES[sansContact];
  // The states are texts, so "0" counts as true here. As a number, 0 would remove the link that
  // switches the payment off.
  return state
    ? {
        url: `/icd/forms/activ_desac_ss_contact-authsec.html?cl200_id_prestation=${encode(idPrestation)}&cl200_numero_carte=${encode(numeroCarte)}&cl200_etat_nfc=${state}`,
        hasHttps: false,
      }
    : undefined;
};

export type OptionSource =
  | 'credit'
  | 'eCarte'
  | 'sansContact'
  | 'cryptoDynamique'
  | 'collectionEntrepreneurs'
  | 'collectionBusiness';

/**
 * An entry is either a finished link or a function, for a page that depends on the contactless
 * state of the card.
 */
type OptionPages = Partial<Record<OptionSource, CardLink | ((state: Contactless) => CardLink | undefined)>>;

const onSite = (url: string): CardLink => ({ url, hasHttps: false });
const forProfessionals = (page: string): CardLink => ({
  url: `${ENV.otherMarkets.professionals}/compte-banque-au-quotidien/cartes-bancaires/${page}`,
  hasHttps: true,
  openLinkInExternalBrowser: true,
});

const eCardGuide = (): CardLink => ({
  url: `${ENV.otherMarkets.statics}/ent/ENT/Repertoire_par_type_de_contenus/Fichiers_uploades/PDF/Gestion_des_flux/mode_emploi_service_e_carte_bleue.pdf`,
  hasHttps: true,
});

/**
 * Each application has a function instead of a plain object, so ENV is read when a link is
 * requested and not when the module loads. The Record type makes the compiler demand an entry for
 * every AppType.
 */
const optionPages: Record<AppType, () => OptionPages> = {
  PRI: () => ({
    credit: onSite(`${OPTIONS}/option-credit-paiement-comptant-ou-a-credit`),
    eCarte: onSite(`${OPTIONS}/service-e-carte-bleue`),
    sansContact: getUrlPriSansContact,
  }),
  PRO: () => ({
    eCarte: eCardGuide(),
    cryptoDynamique: forProfessionals('personnaliser-carte-bancaire/option-code-cryptogramme-dynamique'),
    collectionEntrepreneurs: forProfessionals('carte-visa/cb-visa-gold-business'),
    collectionBusiness: forProfessionals(
      'personnaliser-carte-bancaire/cartes-collection-entrepreneur-soutenez-lentrepreneuriat',
    ),
  }),
  ENT: () => ({ eCarte: eCardGuide() }),
  SAE: () => ({ eCarte: eCardGuide() }),
};

/** Returns the page of an option, or undefined if this application has none. */
export const getWebViewUrl = ({
  app,
  source,
  ...state
}: Contactless & { app: AppType; source: OptionSource }): CardLink | undefined => {
  const page = optionPages[app]()[source];
  // For "sansContact" in PRI the entry is getUrlPriSansContact, which gets the fields left after
  // app and source are taken out. It can still return undefined.
  return typeof page === 'function' ? page(state) : page;
};
