/*
 * Defines the tiles of the menu, one constant list per section, with their icon, title, action and
 * condition. The lists are built once when the module loads and know nothing about the customer.
 * What depends on the customer is put off: `show` receives the facts when the sections are made,
 * and `onPress` receives the navigation of the caller when a tile is pressed. Most actions come
 * from `here`, for screens of this tab, or `above`, for screens that need a tab's first screen
 * below them.
 */
import type { GridLink } from '@zq/components';
import { ENV, openLinkInExternalBrowser } from '@zq/core';
import { jovixWordmark } from '@/home/promotions/jovixWordmark';
import { openPlace } from '@/links/arrival';
import { inTab, type TabName } from '@/shared/navigation/inTab';
import { BiometricRoutes, CmpRoutes, MultiProfileRoutes, OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import type { HubFacts } from './hubFacts';

/**
 * Asks for `navigate` alone, so the navigation object of any screen will do.
 */
type Caller = Pick<Navigation, 'navigate'>;

/**
 * Replaces the `show` of a grid link by a function of the facts. The advert has an id of its own,
 * because it is not one of the fixed tiles.
 */
export type HubTile = Omit<GridLink, 'show'> & {
  id: OtherPageItemId | 'productTileRevive';
  onPress: (caller: Caller) => void;
  /** True if the customer sees the tile. Tiles without this function are for all customers. */
  show?: (facts: HubFacts) => boolean;
};

/**
 * Each key equals its value. The type of the same name below is made from the keys, so a new tile
 * needs an entry here before `tile` accepts its id.
 */
export const OtherPageItemId = {
  budgetManagement: 'budgetManagement',
  RIB: 'RIB',
  Wero: 'Wero',
  myDirectDebits: 'myDirectDebits',
  documents: 'documents',
  myRequests: 'myRequests',
  appointment: 'appointment',
  mySponsorships: 'mySponsorships',
  donneurOrdreHLVtoZQ: 'donneurOrdreHLVtoZQ',
  test: 'test',
  toBorrow: 'toBorrow',
  epargner: 'epargner',
  invest: 'invest',
  toAssure: 'toAssure',
  bourse: 'bourse',
  jovix: 'jovix',
  livretA: 'livretA',
  personalizeCard: 'personalizeCard',
  myCarbonFootprint: 'myCarbonFootprint',
  myVelbrio: 'myVelbrio',
  '15Experts': '15Experts',
  contestation: 'contestation',
  phoneSecuModification: 'phoneSecuModification',
  myVigilo: 'myVigilo',
  myPasscode: 'myPasscode',
  myProfile: 'myProfile',
  mesIdentifiants: 'mesIdentifiants',
  setGauge: 'setGauge',
  accountSettings: 'accountSettings',
  customizeHomepage: 'customizeHomepage',
  manageNotifications: 'manageNotifications',
  biometricSecurity: 'biometricSecurity',
  cookiesSettings: 'cookiesSettings',
  news: 'news',
  legalNotice: 'legalNotice',
} as const;
export type OtherPageItemId = keyof typeof OtherPageItemId;

/**
 * Without `show` the property is undefined, which `getSections` takes as visible.
 */
const tile = (
  id: OtherPageItemId,
  icon: GridLink['icon'],
  title: string,
  onPress: HubTile['onPress'],
  show?: HubTile['show'],
): HubTile => ({ id, icon, texts: { title }, onPress, show });

/** Returns an `onPress` that opens a screen of this tab. */
export const here =
  (screen: RouteName): HubTile['onPress'] =>
  ({ navigate }) =>
    navigate(Routes.MainAppSection, { screen: Routes.Autres, params: { screen } });

/** Returns an `onPress` that opens a screen of any tab, with the tab's first screen below it. */
const above =
  (tab: TabName, screen: RouteName): HubTile['onPress'] =>
  () => {
    // Worked out on each press and passed to `openPlace`, so the caller's navigation is not
    // needed. The tile Wero, for instance, opens its hub within the tab of the transfers.
    const { name, params } = inTab(tab, screen);
    openPlace({ screen: name, params });
  };

/**
 * Leaves the tabs for a flow of its own and tells it where the customer came from.
 */
const openVigilo: HubTile['onPress'] = ({ navigate }) =>
  navigate(OobRoutes.ENTRY, {
    provenance: 'hub-autres',
    // Opens the entry once more after a successful enrolment.
    onOobEnrollmentSuccess: () => navigate(OobRoutes.ENTRY),
  });

/**
 * The order here is the order on screen, and '\n' sets where a title breaks. Of the ten tiles an
 * ordinary customer sees eight, because the IBAN change and the test tile need facts that are
 * usually false.
 */
export const DAILY_LIFE: readonly HubTile[] = [
  tile('budgetManagement', 'ico_budget', 'Gestion de Budget', here(Routes.BudgetManagement)),
  tile('RIB', 'rib', 'RIB', here(Routes.AllRib)),
  tile('Wero', 'picto_wero', 'Wero', above(Routes.Virements, Routes.WeroHub)),
  tile('myDirectDebits', 'ico_prelevements', 'Mes\nprélèvements', here(Routes.Prelevements)),
  tile('documents', 'ico_documents', 'Documents', here(Routes.Documents)),
  tile('myRequests', 'ico_demande_en_ligne', 'Mes\ndemandes', here(Routes.MesDemandes)),
  tile('appointment', 'ico_rendez_vous', 'Rendez-vous', here(Routes.Appointment)),
  tile(
    'mySponsorships',
    'ico_parrainage',
    'Mes\nparrainages',
    here(Routes.Avantages),
    ({ isPrivateBank }) => !isPrivateBank,
  ),
  tile(
    'donneurOrdreHLVtoZQ',
    'ico_banque',
    'Changer votre\nIBAN HLV',
    here(Routes.DonneurOrdreHLVtoZQ),
    ({ canChangeHalvernIban }) => canChangeHalvernIban,
  ),
  tile('test', 'ico_aide', 'Test', here(Routes.Test), ({ showTest }) => showTest),
];

/**
 * Épargner and Investir depend on the same fact with opposite signs, so a customer sees exactly
 * one of them. The second tier of the private bank loses Mon Velbrio as well. A new product goes
 * anywhere in this list, since the advert is appended to it in `getSections`. Nos conseils leaves
 * the application for the browser, and its result is not awaited.
 */
export const MY_SERVICES: readonly HubTile[] = [
  tile('toBorrow', 'ico_loans', 'Emprunter', here(Routes.EspacePrets)),
  tile('epargner', 'ico_savings', 'Épargner', here(Routes.Epargner), ({ isPrivateBank }) => !isPrivateBank),
  tile('invest', 'ico_investir', 'Investir', here(Routes.Investir), ({ isPrivateBank }) => isPrivateBank),
  tile('toAssure', 'ico_auto', 'Assurer', here(Routes.Assurance)),
  tile('bourse', 'ico_bourse', 'Bourse', here(Routes.Bourse)),
  tile('jovix', jovixWordmark, 'JOVIX', here(Routes.Jovix)),
  tile('livretA', 'ico_livret', 'Livret A\nMineur', here(Routes.LivretA)),
  tile('personalizeCard', 'ico_personnaliser_carte', 'Personnaliser\nma carte', here(Routes.PersonalizeCard)),
  tile(
    'myCarbonFootprint',
    'ico_carbone',
    'Mon empreinte\ncarbone',
    here(Routes.MyCarbonFootprint),
    ({ isEligibleCarbo }) => isEligibleCarbo,
  ),
  tile(
    'myVelbrio',
    'ico_retraite',
    'Mon Velbrio',
    here(Routes.MyVelbrio),
    ({ isPrivateBankSecondTier }) => !isPrivateBankSecondTier,
  ),
  tile('15Experts', 'ico_experts', 'Nos conseils', () => void openLinkInExternalBrowser(ENV.url15Experts)),
  tile(
    'contestation',
    'ico_document_contrat',
    'Contester ou réclamer',
    here(Routes.ContestOrReclamation),
    ({ hasContestTile }) => hasContestTile,
  ),
];

/**
 * Mon Vigilo is missing on tablets. The list of profiles is opened with `openPlace` and without a
 * tab, and only appears if the device has several profiles.
 */
export const PROFILE_AND_SECURITY: readonly HubTile[] = [
  tile('phoneSecuModification', 'ico_phone', 'Mon téléphone\nsécurité', here(Routes.TelephoneSecuNonDeclare)),
  tile('myVigilo', 'ico_strong_security', 'Mon Vigilo', openVigilo, ({ isTablet }) => !isTablet),
  tile('myPasscode', 'ico_code_secret', 'Mon code\nsecret', here(Routes.ChangeSecretCode)),
  tile('myProfile', 'ico_profile', 'Mon Profil', here(Routes.MyProfile)),
  tile(
    'mesIdentifiants',
    'ico_userProfile',
    'Mes\nidentifiants',
    () => openPlace({ screen: MultiProfileRoutes.PROFILE_LIST }),
    ({ hasSeveralProfiles }) => hasSeveralProfiles,
  ),
];

/**
 * The icon and title of the biometric tile are only a general form: `getSections` overlays them
 * with `facts.biometrics`, for example the title 'Paramétrer Face ID'. Without that fact the tile
 * is hidden. The widgets and the cookies use `above`, so going back from them leads to the first
 * screen of their tab.
 */
export const APP_PARAMETERS: readonly HubTile[] = [
  tile('setGauge', 'ico_jauge', 'Paramétrer\nma jauge', here(Routes.GaugeSettings)),
  tile('accountSettings', 'ico_settings', 'Paramétrer\nmes comptes', here(Routes.AccountSettings)),
  tile(
    'customizeHomepage',
    'ico_add_widget',
    'Personnaliser votre accueil',
    above(Routes.Accueil, Routes.WidgetsConfiguration),
  ),
  tile(
    'manageNotifications',
    'ico_notification',
    'Gérer mes\nnotifications',
    here(Routes.NotificationsSettings),
  ),
  tile(
    'biometricSecurity',
    'ico_biometric',
    'Sécurité\nbiométrique',
    ({ navigate }) => navigate(BiometricRoutes.BIOMETRIC_ENTRY),
    ({ biometrics }) => !!biometrics,
  ),
  tile('cookiesSettings', 'ico_cookie', 'Gestion\ndes cookies', above(Routes.Autres, CmpRoutes.PARAMETERS)),
];

/**
 * No conditions here, so both tiles are visible to everybody.
 */
export const LEGAL_INFO: readonly HubTile[] = [
  tile('news', 'ico_nouveautes', 'Nouveautés', here(Routes.NewFeatures)),
  tile('legalNotice', 'ico_mentions_legales', 'Mentions légales', here(Routes.LegalNotice)),
];
