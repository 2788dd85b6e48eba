/*
 * Builds the addresses that web views open, with one small function for each entry, so `ENV` and
 * the device's values are read when an address is asked for and not when the module loads. Values
 * enter a path either through the `page` tag, which encodes them and turns undefined into an empty
 * string, or through a plain template, where the builder or its caller decides the encoding. The
 * table refers to `page` and `feedbackFields` before they are declared, which works only because
 * the builders run after the module has been evaluated.
 */
import { Base64, ENV, encodeText } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';

/**
 * Pages of the bank. Most are paths on the customers' site. Others are paths on the public website or on the
 * site for static pages. Those that come from `ENV` are whole addresses.
 */
export const WebViewPaths = {
  about: () =>
    '/pri/static/statiques_partenaires/themes/defaut/studio_webviews/appli_r3_mobile/a_propos.html',
  accountSettings: () => '/icd/cbo/index-react-authsec.html#/parametrageComptes',
  accompagnement: () => ENV.urlSecurityAdvice,
  addExternalBank: () => '/icd/cbo/index-authsec.html#cbo/listebanques',
  aide: () => '/icd/pch/faq',
  ajoutDeTiersInter: () => '/sbm-mob/mob/sbm-ajout-de-tiers-inter.html',
  alertesParametrage: () => '/icd/alerting/parametrage.html#parametrage/',
  assurance: () => '/icd/assup/index-new-assup-authsec.html#/home',
  epargner: () => '/icd/eep/restitution-epargne-authsec.html',
  avantages: () => '/icd/pad/parrainage.html',
  jovix: () => '/icd/fwp/index-authsec.html#/home/wallet',
  budgetManagement: () => '/icd/gbi/index-gbi-authsec.html',
  // The arguments come in the opposite order to the query: `('op/1', 'acc+1')` puts `acc%2B1`
  // first and `op%2F1` second. Both have the same type, so the compiler doesn't notice if a caller
  // swaps them.
  tagOperation: (operation: Value, account: Value) =>
    page`/icd/cbo/index-react-authsec.html#/tags-operation?b64e200_prestationIdTechnique=${account}&b64e200_operationIdTechnique=${operation}`,
  documents: () => '/icd/epe/index-authsec.html#/zq/pri/e-document',
  cardsHub: () => '/ouvrir-compte-bancaire-en-ligne/mesura',
  // Each branch uses only one of the two identifiers. With `(true, 'card', 'account')` the path
  // ends in `=card&an200_codePlafond=P`. With false it ends in `plafondPaiement/saisie/account`,
  // and the card is ignored.
  increasePaymentCeiling: (isNewPage: boolean, cardAlias: Value, account: Value) =>
    isNewPage
      ? page`/icd/gkb/dec-authsec.html#form?b64e200_aliasCarte=${cardAlias}&an200_codePlafond=P`
      : page`/icd/crtes/crtes-plafond-paiement.html#plafondPaiement/saisie/${account}`,
  // For the new page, only `an200_codePlafond=R` tells this address from the one of
  // `increasePaymentCeiling`. The older pages have separate files.
  editWithdrawalLimit: (isNewPage: boolean, cardAlias: Value, account: Value) =>
    isNewPage
      ? page`/icd/gkb/dec-authsec.html#form?b64e200_aliasCarte=${cardAlias}&an200_codePlafond=R`
      : page`/icd/crtes/crtes-plafond-retrait.html#plafondRetrait/saisie/${account}`,
  // The argument itself must be an object, because destructuring undefined throws, but either
  // field may be missing and then leaves its parameter empty. The sandbox test passes such an
  // object only to builders whose names end in `Carte`, so a new one of this shape needs that
  // ending too.
  verrouillerCarte: ({ idPrestationTechnique, aliasCarte }: CardIds) =>
    page`/icd/gkb/blocage-carte-authsec.html#/blocage-edit?b64e200_prestationIdTechnique=${idPrestationTechnique}&b64e200_aliasCarte=${aliasCarte}`,
  oppositionCarte: ({ idPrestationTechnique, aliasCarte }: CardIds) =>
    page`/icd/gkb/opposition-carte-authsec.html#/opposition-intro?b64e200_prestationIdTechnique=${idPrestationTechnique}&b64e200_aliasCarte=${aliasCarte}`,
  // Without a card the parameter stays in the path with no value, as `?card=`.
  cartesCollection: (card?: string) =>
    page`/icd/sfo/catalogue-collection-authsec.html#/catalogue-collection-option?card=${card}`,
  charteCookies: () => ENV.urlCookieCharter,
  conseiller: () => '/sbm-mob/mob/sbm-conseiller.html',
  detailBourse: (account: Value) =>
    page`/icd/bwd/bwd-index.html#synthese/detailPtf?b64e200_idPresta=${account}`,
  discoverCards: () => '/comptes-banque/cartes-bancaires',
  discoverPelagio: () => ENV.urlPelagioNews,
  eddAccueil: () => '/gbi-web/mob/gbi-edd-accueil.html',
  eddParameters: () => '/gbi-web/mob/gbi-edd-param.html',
  eddPremierAcces: () => '/gbi-web/mob/gbi-edd-premier-acces.html',
  externalAccounts: (account: Value) =>
    page`/icd/cbo/index-authsec.html#cbo/operationsCompteExterne?b64e200_prestationIdTechnique=${account}`,
  // `place` goes in as it is, because it can be a route with slashes and a query of its own, which
  // `page` would encode into a single value. A caller that puts a value into `place` has to encode
  // it first.
  EPI: (place = '') => `/icd/dce-profil/index-authsec.html#/${place}`,
  EpiOperation: (place = '') => `/icd/edo-operations/index-authsec.html#/${place}`,
  tallyon: () => '/icd/acx/acx-index.html',
  filAlertes: () => '/icd/alerting/fil-alertes.html#fil-alertes',
  filAlertesDetail: (alert: Value) => page`/icd/alerting/fil-alertes.html#fil-alertes/detail/${alert}`,
  filAlertesParametrage: () => '/icd/alerting/fil-alertes.html#parametrage/',
  gestionConseil: () => '/icd/rcd/rcd-index.html#rcd/accueil',
  gestionDeleguee: () => '/icd/tor/tor-gsm-index.html#tor/accueil',
  gestionDonneesPersonnelles: () =>
    '/icd/gdpr/gdpr-gestion-donnees-personnelles.html#gdpr/gestionDonneesPersonnelles',
  infoBourse: () => '/icd/bwd/ident-bwd-index.html#synthese/info-bourse',
  kwibo: () => '/icd/pch/index-public.html',
  mentionsLegales: () => '/informations-mentions-legales',
  mesDemandes: () => '/icd/signature/signature-index.html#mesDemandes/',
  messagerie: (isNewMessage = false) => `/icd/mcd/index-authsec.html${isNewMessage ? '#/new-message' : ''}`,
  appointment: () => '/icd/rvd_rva/restitution_rdv/index-authsec.html',
  paymentMethod: () => '/services-en-ligne/aide-contact/moyens-de-paiement',
  customerPortalAndSecurity: () => '/services-en-ligne/aide-contact/espace-client-securite',
  emergency: () => '/services-en-ligne/aide-contact/urgences',
  insurance: () => '/services-en-ligne/aide-contact/assurance',
  savings: () => '/services-en-ligne/aide-contact/epargne',
  loan: () => '/services-en-ligne/aide-contact/credit',
  livretA: () =>
    '/epargner-placer-son-argent/nos-offres/livrets-epargne/livrets-jeunes-mineurs/livret-a-enfant-mineur',
  banksAccount: () => '/services-en-ligne/aide-contact/comptes-bancaires',
  // Same page as `oppositionCarte`, but without the identifiers, so the address doesn't say which
  // card is meant.
  opposeCard: () => '/icd/gkb/opposition-carte-authsec.html#/opposition-intro',
  // Gives the same address as `EpiOperation`. For example, `operations/demandes?status=PENDING`
  // keeps its slash and question mark after `#/`.
  operation: (place = '') => `/icd/edo-operations/index-authsec.html#/${place}`,
  parrainage: () => '/icd/pad/parrainage.html',
  patrimoine: () => '/icd/acx/acx-index-wealth.html#wealth/accueil',
  personalizeCard: () => '/ouvrir-compte-bancaire-en-ligne/moyens-paiement/personnaliser-carte-bancaire',
  prelevements: () => '/icd/gpp-prelevements/index-authsec.html',
  creanciers: () => '/icd/gpp-prelevements/index-authsec.html',
  espacesThematiques: () => '/icd/espaces-thematiques/index-authsec.html#/accueil',
  // Base64 is the only encoding here, so a plus sign in its output stays a plus sign: `a?>`
  // becomes `YT8+`. With `page` it would become `YT8%2B`. A missing alias is encoded as an empty
  // string.
  creditFluvia: (alias: Value) =>
    `/icd/espaces-thematiques/index-authsec.html#/detail-credit-renouvelable-fluvia?aliasCredit=${Base64.encode(alias ?? '')}`,
  profilCoordonnees: () => '/icd/mpl/index-coordonnees-authsec.html',
  profilSituation: () => '/icd/mpl/index-identite-authsec.html',
  reattributionCodeSecret: () => '/swm/swm-reattribution.html?enseigne=zq',
  reclamationCard: () => '/icd/olc/dispatch-authsec.html',
  reportFeedback: (statisticsId: Value) =>
    `/icd/mon-avis/myfeedback-public?d:${feedbackFields(statisticsId)}`,
  restitutionId: () => '/services-en-ligne/banque-d-origine',
  residenceFiscale: () => '/icd/acf/index-authsec.html#/autocertification-accueil',
  sbmRlvDetailAsv: (account: Value) => page`/sbm-mob/mob/sbm-rlv-detail-asv.html?b64_idPresta=${account}`,
  sbmRlvDetailAvPat: (account: Value) => page`/sbm-mob/mob/sbm-rlv-detail-avpat.html?b64_idPresta=${account}`,
  sbmRlvDetailCav: (account: Value) => page`/sbm-mob/mob/sbm-rlv-detail-cav.html?b64_idPresta=${account}`,
  sbmRlvDetailErs: (account: Value) => page`/sbm-mob/mob/sbm-rlv-detail-ers.html?b64_idPresta=${account}`,
  sbmRlvDetailPep: (account: Value) => page`/sbm-mob/mob/sbm-rlv-detail-pep.html?b64_idPresta=${account}`,
  sbmRlvDetailAssurno: (account: Value) =>
    page`/sbm-mob/mob/sbm-rlv-detail-assurno.html?b64_idPresta=${account}`,
  virementInternational: () => '/icd/vupri/index-authsec.html#/acquisition/international',
  suiviVirementInternational: () => '/icd/vupri/index-authsec.html#/suivi/international/list',
  suiviVirements: () => '/icd/vupri/suivi.html',
  // The value isn't encoded, so `20/01 10h` keeps its slash and its space in the path. `page`
  // would change both.
  telephoneSecuNonActive: (ts: Value) => `/swm/swm-dts.html?n_act=1&an_ts=${ts ?? ''}`,
  telephoneSecuNonDeclare: () => '/swm/swm-dts.html',
  telephoneSecuNonEnrole: () => '/swm/swm-dts.html?n_b=1',
  telephoneSecuModification: () => '/swm/swm-dts.html?n_step=1',
  webViewTester: () => '/sbm-mob/mob/sbm-test.html',
  newFeatures: () => '/applimobile/nouveautes-app',
  virement: () => '/icd/vupri/virement.html',
  limitIncrease: () => '/icd/vupri/index-authsec.html#/ceiling/request',
  downloadRIB: (account: Value) =>
    page`/icd/cbo/pdf/rib-authsec.pdf?b64e200_prestationIdTechnique=${account}`,
  findAgency: () => ENV.urlBranchLocator,
  declareAccessibility: () => '/accessibilitenumerique',
  consentements: () => '/icd/gdpr/gdpr-gestion-consentements.html#gdpr/gestion',
  donneurOrdreHLVtoZQ: () => '/icd/gpp-ido/index-authsec.html',
  openAccount: () => '/ouvrir-compte-bancaire-en-ligne',
  assuranceVieDetail: (contract: Value) => page`/icd/avd/index-authsec.html#/accueil_contrat/${contract}`,
  myCarbonFootprint: () => '/services-en-ligne/partenaires/carbo',
  contestReclamation: () => '/services-en-ligne/contestation-reclamation',
  resiliationPrestation: () => '/services-en-ligne/resiliationprestation',
  discoverPel: () =>
    '/pri/statiques_partenaires/themes/defaut/studio_webviews/appli_r3_mobile/catalogue/pel.html',
  // `encodeURI` leaves plus signs and slashes alone and encodes spaces, so `a+b/c d` becomes
  // `a+b/c%20d`. `page` would encode the plus sign and the slash as well.
  detailCat: (account: Value) =>
    `/icd/cbo/index-react-authsec.html#/detail-compte-a-terme?b64e200_prestationIdTechnique=${encodeURI(account ?? '')}`,
};

/** Parameter of a screen. Undefined after a reload in a browser. */
type Value = string | undefined;

type CardIds = { idPrestationTechnique: Value; aliasCarte: Value };

/** Returns a path with encoded values, so that no value can change the rest of the path. */
const page = (texts: TemplateStringsArray, ...values: Value[]) =>
  String.raw({ raw: texts }, ...values.map((value = '') => encodeText(value)));

/**
 * Joins the fields with `&d:`, so the prefix of the first one has to come from the caller, as in
 * `reportFeedback`. Names and values pass through `page`, since a raw ampersand in a value would
 * start another field: `s&1` becomes `idstat=s%261`. The order of the object's keys is the order
 * in the address, with `idstat` last.
 */
const feedbackFields = (idstat = '') =>
  Object.entries({
    app_version: ZQDeviceInfo.APP_VERSION,
    os_device: ZQDeviceInfo.OS_VERSION,
    cara_device: ZQDeviceInfo.OS_NAME,
    idstat,
  })
    .map(([name, value]) => page`${name}=${value}`)
    .join('&d:');
