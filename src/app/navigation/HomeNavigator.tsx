/*
 * Builds the stack of the home tab from a table of rows, each tying a route to a screen, its
 * header options and sometimes fixed params. Screens and headers come from dynamic imports, and
 * three of the loaders also wait for a header piece, so that a screen doesn't arrive without its
 * controls. The next options form a chain from the home page to the list of operations and then to
 * a single operation. These are constants read while the module is evaluated, so each one has to
 * stand above the code that reads its preload.
 */
import { lightTheme } from '@zq/components';
import { cardDetailRow } from '@/accounts/cards/screens';
import { OperationDetail, operationRows } from '@/accounts/operations/screens';
import {
  ABMCharacteristics,
  ABMDetails,
  AccountCharacteristic,
  LifeInsuranceAction,
  RIB,
} from '@/accounts/screens';
import { notificationsMenu } from '@/home/alerts/notificationsMenu';
import { getDefaultHeaderNavigationOptions } from '@/shared/navigation/header';
import { lazyPiece, lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import { group, makeStack, redHeader, type StackRow } from '@/shared/navigation/stackScreens';
import { builtPage, callersPage, publicPage, sitePage } from '@/web/webview/webPages';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { contactHub, contactRows } from './ContactNavigator';
import { sharedPages } from './sharedPages';

const HomeHeader = lazyPiece(() =>
  import('@/home/header/HeaderWithTopTabBar').then((module) => module.HeaderWithTopTabBar),
);
/**
 * Kept as a constant because two places need the same piece: the loader of OperationsDetail
 * preloads it and the row of that route renders it.
 */
const OperationsHeader = lazyPiece(() =>
  import('@/accounts/operations/HeaderSearchOperations').then((module) => module.HeaderSearchOperations),
);

// Loads the screen together with its header, because the button to go back is in the header.
const OperationsDetail = lazyScreen(
  async () => {
    // Both imports start at once, so the wait is as long as the slower one, not the sum. The array
    // pattern takes just the first result; the preload is there for its timing. If either promise
    // rejects, the whole load rejects.
    const [{ TabsListOperations }] = await Promise.all([
      import('@/accounts/operations/TabsListOperations'),
      OperationsHeader.preload(),
    ]);
    return TabsListOperations;
  },
  { next: OperationDetail.preload },
);
/**
 * The preload of OperationsDetail is handed over as a function and isn't called here. Moving this
 * constant above OperationsDetail would throw a ReferenceError when the module is evaluated.
 */
export const HomeHub = lazyScreen(
  async () => {
    const [{ Accueil }] = await Promise.all([import('@/home/Accueil'), HomeHeader.preload()]);
    return Accueil;
  },
  { next: OperationsDetail.preload },
);

const WidgetsConfigurationCloseButton = lazyPiece(() =>
  import('@/home/configuration/WidgetsConfigurationCloseButton').then(
    (module) => module.WidgetsConfigurationCloseButton,
  ),
);
// Loads the screen together with its close button, which is the only way back in a browser.
const WidgetsConfiguration = lazyScreen(async () => {
  const [{ WidgetsConfiguration }] = await Promise.all([
    import('@/home/configuration/WidgetsConfiguration'),
    WidgetsConfigurationCloseButton.preload(),
  ]);
  return WidgetsConfiguration;
});

const PointageRecapError = lazyScreen(() =>
  import('@/accounts/operations/pointing/PointageErrorScreen').then((module) => module.PointageErrorScreen),
);
const PonCatUnavailable = lazyScreen(() =>
  import('@/accounts/PonCatUnavailable').then((module) => module.PonCatUnavailable),
);

/**
 * Route names must be unique within one navigator, and contactRows is spread in here, so a row
 * added to the contact table must not repeat a route of this one. The builders of page addresses
 * give missing params a default: { idAlerte: '42' } calls filAlertesDetail('42'), while {} calls
 * filAlertesDetail(''). The default replaces undefined but not null.
 */
export const homeRows: StackRow[] = [
  {
    route: Routes.HomeHub,
    screen: HomeHub,
    options: { headerShown: true, headerTransparent: true, header: (props) => <HomeHeader {...props} /> },
  },
  {
    route: Routes.WidgetsConfiguration,
    screen: WidgetsConfiguration,
    options: {
      ...getDefaultHeaderNavigationOptions(),
      headerShown: true,
      title: '',
      headerStyle: lightTheme.components.common.page.default,
      // Draws nothing on the left side. It has to follow the spread of the default options,
      // because the later key wins and a default left button would otherwise remain.
      headerLeft: () => null,
      headerRight: () => <WidgetsConfigurationCloseButton />,
    },
  },
  cardDetailRow,
  ...group(redHeader, [
    sharedPages.EspacePrets,
    builtPage(Routes.CreditFluvia, 'Crédit renouvelable Fluvia', ({ idPrestation = '' }) =>
      WebViewPaths.creditFluvia(idPrestation),
    ),
    sharedPages.Epargner,
    sharedPages.Investir,
    sharedPages.Assurance,
    sitePage(Routes.Notifications, 'Notifications', 'filAlertes', { contextMenu: notificationsMenu }),
    { ...contactHub(Routes.Accueil), options: { title: 'Contact' } },
    ...contactRows,
    builtPage(Routes.NotificationsDetail, 'Notification', ({ idAlerte = '' }) =>
      WebViewPaths.filAlertesDetail(idAlerte),
    ),
    builtPage(Routes.DetailBourse, 'Détail', ({ idTechniquePourMobileBase64 = '' }) =>
      WebViewPaths.detailBourse(idTechniquePourMobileBase64),
    ),
    builtPage(Routes.SbmRlvDetailPEP, 'Détail', ({ idTechniquePourMobile = '' }) =>
      WebViewPaths.sbmRlvDetailPep(idTechniquePourMobile),
    ),
    { route: Routes.PonCatUnavailable, screen: PonCatUnavailable, options: { title: 'Détail' } },
    builtPage(Routes.DetailCat, 'Détail du compte à terme', ({ idTechniquePourMobile = '' }) =>
      WebViewPaths.detailCat(idTechniquePourMobile),
    ),
    LifeInsuranceAction,
    ABMDetails,
    builtPage(Routes.AssuranceVieDetail, '', ({ idTechniquePourMobile = '' }) =>
      WebViewPaths.assuranceVieDetail(idTechniquePourMobile),
    ),
    ABMCharacteristics,
    AccountCharacteristic,
    sharedPages.MyVelbrio,
    sharedPages.MyCarbonFootprint,
    {
      route: Routes.OperationsDetail,
      screen: OperationsDetail,
      options: {
        // The header shows the account instead. Screen readers read this title out in a browser.
        title: 'Détail',
        headerTransparent: false,
        // The navigator's props are passed on whole, so the lazy header receives the navigation
        // and route objects of the screen it belongs to.
        header: (props) => <OperationsHeader {...props} />,
      },
    },
    ...operationRows,
    { route: Routes.PointageRecapError, screen: PointageRecapError, options: { title: 'Récapitulatif' } },
    sharedPages.Documents,
    RIB,
    builtPage(Routes.ExternalAccounts, 'Comptes externes', ({ prestationId = '' }) =>
      WebViewPaths.externalAccounts(prestationId),
    ),
    sitePage(Routes.AddExternalBank, 'Ajouter une banque', 'addExternalBank'),
    callersPage(Routes.AddExternalBankAccount, 'Ajouter un compte'),
    callersPage(Routes.Dsp2Reauth, 'Me réauthentifier'),
    callersPage(Routes.WebscrapingReauth, 'Me réauthentifier'),
    sitePage(Routes.DiscoverPelagio, '', 'discoverPelagio'),
    callersPage(Routes.PelagioDetails),
    sitePage(Routes.Parrainage, 'Parrainage', 'parrainage'),
    sitePage(Routes.Patrimoine, 'Patrimoine', 'patrimoine'),
    publicPage(Routes.WebViewAccessibilityInfo, "Déclaration d'accessibilité", 'declareAccessibility'),
    sitePage(Routes.EspaceConsentements, 'Exprimez vos consentements', 'consentements'),
    // Without the address of the partner's page, this row opens the bank's own page about the service.
    { ...callersPage(Routes.Carbo), ...sitePage(Routes.Carbo, 'Carbo', 'myCarbonFootprint') },
    sharedPages.BudgetManagement,
    sharedPages.AccountSettings,
    sitePage(Routes.GestionConseil, 'Gestion conseil', 'gestionConseil'),
    sitePage(Routes.GestionDeleguee, 'Gestion déléguée', 'gestionDeleguee'),
    sharedPages.Bourse,
    sharedPages.Jovix,
  ]),
];

export const HomeNavigator = makeStack(Routes.HomeHub, homeRows);
