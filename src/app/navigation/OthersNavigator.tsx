/*
 * Builds the stack of the tab with the remaining services: profile and settings pages, pages of
 * the bank and a set of test screens. One table of rows feeds makeStack, and the hub at its head
 * is the starting route. Screens that a single row uses are created inside the table, while those
 * needed in two places are constants above it. Either way each lazy wrapper is made once, when the
 * module is evaluated, so its component identity stays the same between renders and React doesn't
 * remount the screen.
 */
import { notificationsHelp } from '@/home/alerts/notificationsMenu';
import { lazyPiece, lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import { group, makeStack, redHeader, type StackRow } from '@/shared/navigation/stackScreens';
import { publicPage, sitePage, WebViewScreen } from '@/web/webview/webPages';
import { sharedPages } from './sharedPages';

/**
 * A constant because the hub preloads it and the AllRib row shows it. Both must use this same
 * wrapper, or the preload would not serve the screen that the row opens.
 */
const RibList = lazyScreen(() => import('@/accounts/rib/RibList').then((module) => module.RibList));
/**
 * Two screens can follow the hub, so next is a function that starts both preloads together. Its
 * promise fulfils when both have loaded and rejects as soon as one fails.
 */
const Others = lazyScreen(() => import('@/menu/others/Others').then((module) => module.Others), {
  // Most of its tiles open a page of the bank.
  next: () => Promise.all([WebViewScreen.preload(), RibList.preload()]),
});

/**
 * Shared by the Test and BridgeTester rows, which place it on the right side of their headers.
 */
const HeaderWithLogout = lazyPiece(() =>
  import('@/menu/developer/HeaderWithLogout').then((module) => module.HeaderWithLogout),
);
/**
 * Comes from the same module as the ContextualHelpTester screen. A module is evaluated once
 * however often it is imported, so the separate wrapper for the header doesn't run that code
 * twice.
 */
const ContextualHelpTesterHeader = lazyPiece(() =>
  import('@/menu/developer/ContextualHelpTester').then((module) => module.ContextualHelpTesterHeader),
);

/**
 * The hub stays outside the red header group and gives just its title. Several routes here, such
 * as Appointment, also exist in other stacks, where the title can differ: "Mes rendez-vous" here
 * and "Prendre Rdv" in the contact rows. That works because route names have to be unique within
 * one navigator, not across the app.
 */
export const othersRows: StackRow[] = [
  { route: Routes.OthersHub, screen: Others, options: { title: 'Autres' } },
  ...group(redHeader, [
    sharedPages.Aide,
    publicPage(Routes.About, 'À propos', 'about'),
    sharedPages.LegalNotice,
    { route: Routes.AllRib, screen: RibList, options: { title: 'RIB' } },
    sitePage(Routes.Prelevements, 'Mes prélèvements', 'prelevements'),
    sitePage(Routes.Creanciers, 'Créanciers', 'creanciers'),
    sharedPages.Documents,
    sitePage(Routes.MesDemandes, 'Mes demandes', 'mesDemandes'),
    sharedPages.Messagerie,
    sitePage(Routes.Appointment, 'Mes rendez-vous', 'appointment'),
    sharedPages.BudgetManagement,
    sharedPages.MyVelbrio,
    sharedPages.MyCarbonFootprint,
    sitePage(Routes.Avantages, 'Mes parrainages', 'avantages'),
    sharedPages.Epargner,
    sharedPages.Investir,
    sharedPages.Assurance,
    sharedPages.EspacePrets,
    sharedPages.Bourse,
    sharedPages.Jovix,
    sitePage(Routes.LivretA, 'Livret A', 'livretA'),
    sharedPages.PersonalizeCard,
    {
      route: Routes.MyProfile,
      screen: lazyScreen(() =>
        import('@/menu/others/profile/MyProfileScreen').then((module) => module.MyProfileScreen),
      ),
      options: { title: 'Mon Profil' },
    },
    sitePage(Routes.DonneesPersonnelles, 'Gérer vos données personnelles', 'gestionDonneesPersonnelles'),
    sitePage(Routes.ProfilSituation, 'Ma situation', 'profilSituation'),
    sitePage(Routes.ProfilCoordonnees, 'Mes coordonnées', 'profilCoordonnees'),
    sitePage(Routes.ResidenceFiscale, 'Ma résidence fiscale', 'residenceFiscale'),
    sharedPages.ContactUs,
    sharedPages.TelephoneSecuNonDeclare,
    sharedPages.ChangeSecretCode,
    sharedPages.ChangeSecretCodeSuccess,
    {
      route: Routes.GaugeSettings,
      screen: lazyScreen(() =>
        import('@/welcome/gauge/settings/GaugeSettingsPage').then((module) => module.GaugeSettingsPage),
      ),
      options: { title: 'Compte favori et jauge' },
    },
    sharedPages.AccountSettings,
    sitePage(Routes.NotificationsSettings, 'Mes notifications', 'alertesParametrage', {
      contextMenu: { rubriques: [notificationsHelp] },
    }),
    sharedPages.CmpParameters,
    {
      route: Routes.AppLinkTester,
      screen: lazyScreen(() =>
        import('@/web/webview/testers/AppLinkTester').then((module) => module.AppLinkTester),
      ),
      options: { title: 'AppLink' },
    },
    {
      route: Routes.Test,
      screen: lazyScreen(() => import('@/menu/developer/TestScreen').then((module) => module.TestScreen)),
      options: { title: 'Test', headerRight: () => <HeaderWithLogout /> },
    },
    sitePage(Routes.WebViewTester, 'Ma page de test', 'webViewTester'),
    {
      route: Routes.BridgeTester,
      screen: lazyScreen(() =>
        import('@/web/webview/testers/BridgeTester').then((module) => module.BridgeTester),
      ),
      options: { title: 'Bridges', headerRight: () => <HeaderWithLogout /> },
    },
    {
      route: Routes.ContextualHelpTester,
      screen: lazyScreen(() =>
        import('@/menu/developer/ContextualHelpTester').then((module) => module.ContextualHelpTester),
      ),
      options: { title: '', header: () => <ContextualHelpTesterHeader /> },
    },
    {
      route: Routes.WebViewCookiesTester,
      screen: lazyScreen(() =>
        import('@/menu/developer/CookiesTester').then((module) => module.CookiesTester),
      ),
      params: () => ({ webViewTitle: 'Ma page de test' }),
      options: { title: 'Test WebView Cookies' },
    },
    {
      route: Routes.BridgeTesterWebView,
      screen: WebViewScreen,
      // This row uses the general web view screen directly instead of a page helper, so it has to
      // supply the title and the source itself.
      params: () => ({
        webViewTitle: 'Bridges',
        // Turns the params of the route into an inline HTML source. Params with html 'abc' give {
        // html: 'abc' }; absent params, or an html that is null or undefined, give { html: '' },
        // so the source holds a string in those cases too.
        webViewSourceBuilder: ({ params }: { params?: { html?: string } }) => ({ html: params?.html ?? '' }),
      }),
    },
    {
      route: Routes.ReviveListTest,
      screen: lazyScreen(() =>
        import('@/menu/developer/ReviveListTest').then((module) => module.ReviveListTest),
      ),
      options: { title: 'App Revive List' },
    },
    {
      route: Routes.FirebaseServicesTest,
      screen: lazyScreen(() =>
        import('@/menu/developer/FirebaseServicesTest').then((module) => module.FirebaseServicesTest),
      ),
      options: { title: 'Services Firebase' },
    },
    sharedPages.SSEInfo,
    {
      route: Routes.UserAgentHandler,
      screen: lazyScreen(() =>
        import('@/menu/developer/UserAgentHandlerScreen').then((module) => module.UserAgentHandlerScreen),
      ),
      options: { title: 'User Agent Handler' },
    },
    sharedPages.GenericWebViewWithNavigationControls,
    sharedPages.NewFeatures,
    sitePage(Routes.ContestOrReclamation, 'Contestation et réclamation', 'contestReclamation'),
    sitePage(Routes.ResiliationPrestation, 'Demande de résiliation', 'resiliationPrestation'),
    sitePage(Routes.DonneurOrdreHLVtoZQ, 'Changement IBAN Halvern', 'donneurOrdreHLVtoZQ'),
  ]),
];

export const OthersNavigator = makeStack(Routes.OthersHub, othersRows);
