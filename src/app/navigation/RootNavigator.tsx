/*
 * Assembles the outermost stack, which holds what lies outside the tabs: entry and onboarding, the
 * sign-in screens, the tabs themselves as one row, the assistant, and the Vigilo screens. The app
 * starts at AppEntryLoading. Code is loaded ahead along the expected path: onboarding names the
 * consent screen as next, consent names first access, first access names the virtual keyboard, and
 * the sign-in screens name the tabs and the home page. The constants are ordered from the end of
 * that path to its start, because each reads the preload of the one after it at module evaluation.
 * RootNavigator mounts the finished stack together with the app-wide hooks.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { SheetHost } from '@zq/components';
import { ENV } from '@zq/core';
import { useIncomingLinks } from '@/links/useIncomingLinks';
import { BiometricStackConfig } from '@/security/biometrics/screens';
import { profileRows } from '@/security/profiles/screens';
import { awaitedScreen } from '@/security/vigilo/awaitedScreen';
import { kwiboTabbarSettings } from '@/shared/assistant/useKwiboTabbarSettings';
import { isPrivateBankCustomer } from '@/shared/customer/privateBank';
import { getHeaderNavigationOptions, handleNavigationBackPress } from '@/shared/navigation/header';
import { HOME } from '@/shared/navigation/inTab';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { CmpRoutes, OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import {
  closesFromEdge,
  group,
  makeStack,
  redHeader,
  type ScreenContext,
  type StackRow,
} from '@/shared/navigation/stackScreens';
import { useBrowserArrows } from '@/shared/presence/useBrowserArrows';
import { builtPage, callersPage, sitePage, webPage } from '@/web/webview/webPages';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { useAppStateChangeScreenshotHandler } from '@/welcome/first-access/useAppStateChangeScreenshotHandler';
import { WhiteBackground } from '@/welcome/first-access/WhiteBackground';
import { OnboardingScreensConfig, onboardingScreen } from '@/welcome/onboarding/screens';
import { AppEntryLoadingScreen } from '../entry/AppEntryLoadingScreen';
import { HiddenWebViewSecuZone } from '../entry/HiddenWebViewSecuZone';
import { CmpParameters, sharedPages } from './sharedPages';

/** Panel of the assistant. The accounts below stay visible while it loads. */
const KwiboPanel = lazyScreen(
  () => import('@/web/assistant/panel/KwiboWebViewPanel').then((module) => module.KwiboWebViewPanel),
  { Loading: () => null },
);

/**
 * The tabs are reached through dynamic imports throughout this module. A static import would make
 * their code part of what has to load before the entry screen can show.
 */
const MainAppSection = lazyScreen(() => import('./BottomTabNav').then((module) => module.BottomTabNav), {
  next: async () => {
    // Read inside the function, at the time of the preload, and not when the module is evaluated.
    // The answer depends on the customer, so a value computed at start-up could be out of date
    // after a sign-in.
    const { enabled } = kwiboTabbarSettings(isPrivateBankCustomer());
    // This is the same module that the loader above imports. The module system keeps one instance,
    // so the second import doesn't load the code again.
    const { preloadHubs } = await import('./BottomTabNav');
    // With the assistant disabled, the second entry is the value false. Promise.all accepts plain
    // values as already fulfilled, so the wait is then for preloadHubs(false) alone. With it
    // enabled, the hubs and the panel load side by side.
    await Promise.all([preloadHubs(enabled), enabled && KwiboPanel.preload()]);
  },
});

/** Makes a sign-in screen that also loads the tabs and the home page, because they follow every sign-in. */
const signInScreen: typeof lazyScreen = (load) =>
  lazyScreen(load, {
    // This next is fixed for the sign-in screens. The function takes just the loader, so options
    // given as a second argument would not reach lazyScreen, although the declared type allows
    // them.
    next: async () => {
      // HomeHub is taken from the tabs module once that has loaded, which keeps the home page out
      // of this module's static imports too.
      const { HomeHub } = await import('./BottomTabNav');
      // The module of the tabs is already present after the line above, so the first preload adds
      // little waiting. The home page is what still has to arrive.
      await Promise.all([MainAppSection.preload(), HomeHub.preload()]);
    },
  });

/**
 * A constant, unlike the other sign-in screens, because FirstAccess and GaugeHome both name its
 * preload. It must therefore stay above them.
 */
const VKAuthentication = signInScreen(() =>
  import('@/security/authentication/virtual-keyboard/VKAuthenticationScreen').then(
    (module) => module.VKAuthenticationScreen,
  ),
);

export const FirstAccess = lazyScreen(
  () => import('@/welcome/first-access/FirstAccess').then((module) => module.FirstAccess),
  { next: VKAuthentication.preload },
);

export const GaugeHome = lazyScreen(
  () => import('@/welcome/gauge/home/GaugeHomePage').then((module) => module.GaugeHomePage),
  { next: VKAuthentication.preload },
);

/**
 * Two screens can follow, so both are preloaded in parallel. CmpParameters is imported from the
 * shared pages, whose row for it appears in the consent group below.
 */
export const CmpMain = lazyScreen(
  () => import('@/welcome/consent/CmpMainScreen').then((module) => module.CmpMainScreen),
  { next: () => Promise.all([FirstAccess.preload(), CmpParameters.preload()]) },
);

/** First screen on a new device. */
export const FirstOnboarding = onboardingScreen(
  () => import('@/welcome/onboarding/firstOnboarding').then((module) => module.ONBOARDING_CONFIG),
  { next: CmpMain.preload },
);

/**
 * Last link of the Vigilo activation chain: the entry screen names the tutorial as next, and the
 * tutorial names these steps. Reordering the three constants would break the module's evaluation,
 * since each reads the preload of the one declared before it.
 */
const ActivationSteps = lazyScreen(() =>
  import('@/security/vigilo/activation/ActivationStepsScreen').then((module) => module.ActivationStepsScreen),
);
const VigiloTutorial = lazyScreen(
  () => import('@/security/vigilo/tutorial/TutorialScreen').then((module) => module.TutorialScreen),
  { next: ActivationSteps.preload },
);
const VigiloEntry = lazyScreen(
  () => import('@/security/vigilo/activation/EntryScreen').then((module) => module.EntryScreen),
  { next: VigiloTutorial.preload },
);

/**
 * Needed twice: as the next screen of ValidateTransaction, so that the result can appear without a
 * pause after an approval, and as the screen of its own row.
 */
const ApprovalSuccess = lazyScreen(() =>
  import('@/security/vigilo/validation/ValidateTransactionSuccessScreen').then(
    (module) => module.ValidateTransactionSuccessScreen,
  ),
);

const ScannerQrCode = lazyScreen(() =>
  import('@/payments/wero/qr-code/ScannerQrCodeScreensConfigTabs').then(
    (module) => module.ScannerQrCodeScreensConfigTabs,
  ),
);

/**
 * Shares its module with Prospects. Once that module has been imported for one of them, the import
 * for the other resolves from the same instance.
 */
const RequestOnline = lazyScreen(() =>
  import('@/welcome/prospects/prospectScreens').then((module) => module.RequestOnline),
);
const Prospects = lazyScreen(
  () => import('@/welcome/prospects/prospectScreens').then((module) => module.Prospects),
  {
    next: RequestOnline.preload,
  },
);

const noHeader = { headerShown: false } as const;
/**
 * The const assertion keeps 'fade' as a literal type. Without it the field would widen to string,
 * which the navigation options don't accept as an animation.
 */
const fade = { ...noHeader, animation: 'fade' } as const;
/**
 * Turning the gesture off stops a swipe from dismissing a sign-in screen and uncovering whatever
 * lies beneath it in the stack.
 */
const signIn = { ...noHeader, animation: 'fade_from_bottom', gestureEnabled: false } as const;

/**
 * A function of the screen context, because the handler of the back button needs the navigation
 * object of the screen that shows the header. The order of keys matters: the shared options can
 * replace headerShown, but not headerBackground, which comes after them.
 */
const whiteHeader = ({ navigation }: ScreenContext): NativeStackNavigationOptions => ({
  headerShown: true,
  ...getHeaderNavigationOptions({ onBackPress: handleNavigationBackPress(navigation), kind: 'dark' }),
  headerBackground: () => <WhiteBackground />,
});

/**
 * The title follows the spread, so it replaces one that the red header might bring.
 * TransactionDetail states a title of its own in its row.
 */
const vigiloHeader = (context: ScreenContext) => ({ ...redHeader(context), title: 'Mon Vigilo' });

/**
 * Removes the control from the header and nothing more. Gestures are a separate option, which is
 * why the consent group also sets gestureEnabled to false.
 */
const withoutBackArrow = { headerLeft: () => null };

/**
 * Names the starting route of this stack, in the object form in which screens here receive a
 * destination as a param.
 */
const appEntryNavigationPayload = { name: Routes.AppEntryLoading };

/**
 * Some pages, such as FindAgency and ContactUs, stand here and in the stacks of the tabs as well.
 * React Navigation offers a navigation to the current navigator first and passes it to the parent
 * if that one doesn't know the route. Within the tabs the inner copy therefore opens, and these
 * rows serve screens outside them. Each route may occur once in this table, including those that
 * come from spread lists.
 */
export const rootRows: StackRow[] = [
  {
    route: Routes.AppEntryLoading,
    screen: AppEntryLoadingScreen,
    options: { ...noHeader, animation: 'none' },
  },
  ...group(fade, [
    { route: Routes.OnboardingStack, screen: FirstOnboarding },
    ...OnboardingScreensConfig,
    { route: Routes.FirstAccessSection, screen: FirstAccess },
    { route: Routes.GaugeHome, screen: GaugeHome, options: { title: "Page d'accueil" } },
    {
      route: Routes.SessionAwareRedirect,
      screen: lazyScreen(() =>
        import('../entry/SessionAwareRedirectScreen').then((module) => module.SessionAwareRedirectScreen),
      ),
    },
  ]),
  {
    route: Routes.UpdateApplication,
    screen: lazyScreen(() =>
      import('@/welcome/updates/UpdateApplication').then((module) => module.UpdateApplication),
    ),
    options: { ...noHeader, animation: 'none' },
  },
  ...group(signIn, [
    { route: Routes.VKAuthentication, screen: VKAuthentication },
    {
      route: Routes.CsaAuthentication,
      screen: signInScreen(() =>
        import('@/security/authentication/security-code/CsaAuthenticationScreen').then(
          (module) => module.CsaAuthenticationScreen,
        ),
      ),
      options: { title: 'Code de sécurité' },
    },
    {
      route: Routes.BiometricAuthentication,
      screen: signInScreen(() =>
        import('@/security/authentication/biometric/BiometricAuthenticationScreen').then(
          (module) => module.BiometricAuthenticationScreen,
        ),
      ),
    },
    {
      route: Routes.OOBAuthentication,
      screen: signInScreen(() =>
        import('@/security/authentication/out-of-band/OOBAuthenticationScreen').then(
          (module) => module.OOBAuthenticationScreen,
        ),
      ),
    },
  ]),
  ...group(noHeader, [
    {
      route: Routes.ZoneSecu,
      screen: lazyScreen(() =>
        import('@/welcome/first-access/BlockedUserWebView').then((module) => module.BlockedUserWebView),
      ),
      options: closesFromEdge,
    },
    {
      route: Routes.AccountDetailsRedirect,
      screen: lazyScreen(() =>
        import('../entry/AccountDetailsRedirectScreen').then((module) => module.AccountDetailsRedirectScreen),
      ),
    },
    callersPage(Routes.GenericWebViewWithoutNavigationControls),
    sharedPages.GenericWebViewWithNavigationControls,
  ]),
  {
    route: Routes.Kwibo,
    screen: lazyScreen(() =>
      import('@/web/assistant/KwiboFullScreen').then((module) => module.KwiboFullScreen),
    ),
    options: { ...noHeader, ...closesFromEdge, animation: 'slide_from_bottom', animationDuration: 450 },
  },

  ...group(redHeader, [
    callersPage(Routes.RestitutionIdentifiant, 'Identifiant oublié'),
    sitePage(Routes.ReattributionCodeSecret, 'Réinitialisation du code secret', 'reattributionCodeSecret'),
    sharedPages.TelephoneSecuNonDeclare,
    // These two open here only over a security zone that demands a new code.
    sharedPages.ChangeSecretCode,
    sharedPages.ChangeSecretCodeSuccess,
    sitePage(Routes.TelephoneSecuNonEnrole, 'Votre numéro de téléphone', 'telephoneSecuNonEnrole'),
    builtPage(Routes.TelephoneSecuNonActive, 'Votre numéro de téléphone', ({ ts = '' }) =>
      WebViewPaths.telephoneSecuNonActive(ts),
    ),
    sitePage(OobRoutes.CHANGE_PHONE_NUMBER, 'Changement numéro de téléphone', 'telephoneSecuModification'),
    {
      route: Routes.App2AppWebView,
      screen: lazyScreen(() =>
        import('../entry/App2AppWebViewScreen').then((module) => module.App2AppWebViewScreen),
      ),
      beginsAnew: true,
    },
  ]),

  {
    route: Routes.MainAppSection,
    screen: MainAppSection,
    // On the first screen of a tab, an iPhone's swipe from the edge would close all tabs.
    options: { ...noHeader, gestureEnabled: false },
  },
  {
    route: Routes.KwiboWebViewPanel,
    screen: KwiboPanel,
    options: {
      ...noHeader,
      presentation: 'transparentModal',
      animation: 'none',
      contentStyle: { backgroundColor: 'transparent' },
      statusBarTranslucent: true,
    },
  },
  { route: Routes.WeroQrCode, screen: ScannerQrCode, options: noHeader },

  ...group(redHeader, profileRows),

  ...group(redHeader, [
    {
      route: Routes.HelpUrgency,
      screen: lazyScreen(() =>
        import('@/welcome/help-urgency/HelpUrgencyScreen').then((module) => module.HelpUrgencyScreen),
      ),
      options: { title: 'Aide & Urgence' },
    },
    sitePage(Routes.FindAgency, 'Trouver une agence', 'findAgency'),
    sharedPages.ContactUs,
    callersPage(Routes.ContactUsWebview),
    sharedPages.LegalNotice,
    sharedPages.NewFeatures,
    sitePage(Routes.ContestOrReclamationFromFirstAccess, 'Contestation et réclamation', 'contestReclamation'),
    sitePage(Routes.ResiliationPrestationFromFirstAccess, 'Demande de résiliation', 'resiliationPrestation'),
    sharedPages.SSEInfo,
    builtPage(Routes.ReportFeedback, 'Signaler un problème', ({ idStat = '' }) =>
      WebViewPaths.reportFeedback(idStat),
    ),
  ]),

  ...group(whiteHeader, [
    { route: Routes.Prospects, screen: Prospects, options: { title: 'Demande initiée' } },
    { route: Routes.ProspectsRequestOnline, screen: RequestOnline, options: { title: "S'authentifier" } },
  ]),
  ...group(redHeader, [webPage(Routes.ProspectsRequestInAgency, 'Connexion', () => ENV.eerpriUrl)]),

  ...group(
    (context) => ({ ...redHeader(context), gestureEnabled: false }),
    [
      {
        route: CmpRoutes.MAIN,
        screen: CmpMain,
        options: { ...withoutBackArrow, title: 'Gestion des cookies' },
      },
      sharedPages.CmpParameters,
      sitePage(Routes.CharteCookiesCMP, 'Charte cookies', 'charteCookies'),
    ],
  ),

  ...BiometricStackConfig,

  ...group(vigiloHeader, [
    { route: OobRoutes.ENTRY, screen: VigiloEntry },
    { route: OobRoutes.TUTORIAL, screen: VigiloTutorial },
    {
      route: OobRoutes.ACTIVATION_STEPS,
      screen: ActivationSteps,
      // The destination is handed to the screen as a param, so that the screen needs no import of
      // the app's routes. The two polling rows below pass the same HOME payload.
      params: () => ({ homeNavigationPayload: HOME }),
    },
    {
      route: OobRoutes.TRANSACTIONS_HISTORY,
      screen: lazyScreen(() =>
        import('@/security/vigilo/hub/TransactionsHistoryScreen').then(
          (module) => module.TransactionsHistoryScreen,
        ),
      ),
    },
    {
      route: OobRoutes.TRANSACTION_DETAIL,
      screen: lazyScreen(() =>
        import('@/security/vigilo/hub/TransactionDetailScreen').then(
          (module) => module.TransactionDetailScreen,
        ),
      ),
      options: { title: "Détail de l'opération" },
    },
    {
      route: OobRoutes.TABBED_OPERATION_SETTINGS,
      screen: lazyScreen(() =>
        import('@/security/vigilo/hub/VigiloTopTabBar').then((module) => module.VigiloTopTabBar),
      ),
    },
    {
      route: OobRoutes.VALIDATE_TRANSACTION,
      screen: awaitedScreen(
        () =>
          import('@/security/vigilo/validation/ValidateTransactionScreen').then(
            (module) => module.ValidateTransactionScreen,
          ),
        { next: ApprovalSuccess.preload },
      ),
    },
    {
      route: OobRoutes.VALIDATE_TRANSACTION_SUCCESS,
      screen: ApprovalSuccess,
      options: withoutBackArrow,
      // Differs from the neighbouring rows: the destination given here is the entry screen of the
      // app and not HOME.
      params: () => ({ appEntryNavigationPayload }),
    },
    {
      route: OobRoutes.POOLING_TRANSACTION,
      screen: awaitedScreen(() =>
        import('@/security/vigilo/polling/PoolingTransactionScreen').then(
          (module) => module.PoolingTransactionScreen,
        ),
      ),
      params: () => ({ homeNavigationPayload: HOME }),
    },
    {
      route: OobRoutes.POOLING_TRANSACTION_SUCCESS,
      screen: lazyScreen(() =>
        import('@/security/vigilo/polling/PoolingTransactionSuccessScreen').then(
          (module) => module.PoolingTransactionSuccessScreen,
        ),
      ),
      params: () => ({ homeNavigationPayload: HOME }),
    },
  ]),
];

/**
 * Created once at module level. Building the stack inside the component would produce a new
 * component type on each render, and React would then discard the whole navigation state.
 */
const RootStack = makeStack(Routes.AppEntryLoading, rootRows);

/**
 * The three hooks are called unconditionally and in a fixed order, as React requires. Their
 * results aren't used: they are here for their effects, which last as long as this component is
 * mounted and don't depend on which screen is open.
 */
export const RootNavigator = () => {
  useAppStateChangeScreenshotHandler();
  useIncomingLinks();
  useBrowserArrows();
  // The hidden web view is a sibling of the stack and not one of its screens, so it stays mounted
  // while routes change. It comes before the stack because later siblings are painted over earlier
  // ones. SheetHost encloses both.
  return (
    <SheetHost>
      <HiddenWebViewSecuZone />
      <RootStack />
    </SheetHost>
  );
};
