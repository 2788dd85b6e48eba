/*
 * Builds the rows for pages that several stacks register, so that route, screen and options are
 * written once. Native screens are wrapped in lazyScreen, whose dynamic import loads their module
 * on demand, while web pages come from helpers that take a route and, for many pages, a title and
 * the name of a path. Two pages differ from this pattern: Messagerie computes its path from the
 * route's params, and the address of MyVelbrio is read from ENV through a function. The two
 * screens of the secret code share one header function, because their way back depends on how the
 * customer arrived.
 */
import { ENV, ReactNavigationHelper } from '@zq/core';
import { getHeaderNavigationOptions } from '@/shared/navigation/header';
import { openHome } from '@/shared/navigation/inTab';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { CmpRoutes, OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import type { ScreenContext, StackRow } from '@/shared/navigation/stackScreens';
import { builtPage, callersPage, publicPage, sitePage, webPage } from '@/web/webview/webPages';
import { WebViewPaths } from '@/web/webview/WebViewPaths';

/** Page with technical data about this phone as authenticator. */
const SSEInfo: StackRow = {
  route: OobRoutes.SSE_INFO,
  screen: lazyScreen(() =>
    import('@/security/vigilo/settings/SSEInfoScreen').then((module) => module.SSEInfoScreen),
  ),
  options: { title: 'SEA Terminal Information' },
};

/**
 * Exported apart from its row, so another module can register the same lazy component with a route
 * and options of its own.
 */
export const CmpParameters = lazyScreen(() =>
  import('@/welcome/consent/CmpParameterScreen').then((module) => module.CmpParameterScreen),
);

const ContactUs = lazyScreen(() => import('@/menu/contact/ContactUs').then((module) => module.ContactUs));

/**
 * Returns the header of the secret code. A customer who came from outside this stack returns to the home
 * page.
 */
const secretCodeHeader = ({ route }: ScreenContext) => ({
  title: 'Mon code secret',
  ...getHeaderNavigationOptions({
    // The choice is made when the button is pressed. With { isFromNative: true } it opens the home
    // page; without params, or without that flag, it goes back one screen.
    onBackPress: () => (route.params?.isFromNative ? openHome() : ReactNavigationHelper.back()),
  }),
});

/**
 * Must stand above ChangeCodeSecret, which reads its preload function as soon as the module is
 * evaluated. In the reverse order, that access would throw a ReferenceError.
 */
const ChangeCodeSecretSuccess = lazyScreen(() =>
  import('@/menu/others/secret-code/ChangeCodeSecretSuccess').then(
    (module) => module.ChangeCodeSecretSuccess,
  ),
);
/**
 * The preload function of the success page is handed over without being called, so defining this
 * screen doesn't itself load that page.
 */
const ChangeCodeSecret = lazyScreen(
  () => import('@/menu/others/secret-code/ChangeCodeSecret').then((module) => module.ChangeCodeSecret),
  { next: ChangeCodeSecretSuccess.preload },
);

/** Pages that belong to several stacks. Each one opens in the tab where the customer is. */
export const sharedPages = {
  CmpParameters: {
    route: CmpRoutes.PARAMETERS,
    screen: CmpParameters,
    options: { title: 'Paramétrer mes cookies' },
  },
  GenericWebViewWithNavigationControls: callersPage(Routes.GenericWebViewWithNavigationControls),
  TelephoneSecuNonDeclare: sitePage(
    Routes.TelephoneSecuNonDeclare,
    'Votre numéro de téléphone',
    'telephoneSecuNonDeclare',
  ),
  LegalNotice: publicPage(Routes.LegalNotice, 'Mentions légales', 'mentionsLegales'),
  NewFeatures: publicPage(Routes.NewFeatures, 'Nouveautés', 'newFeatures'),
  EspacePrets: sitePage(Routes.EspacePrets, 'Emprunter', 'espacesThematiques'),
  Epargner: sitePage(Routes.Epargner, 'Épargner', 'epargner'),
  Investir: sitePage(Routes.Investir, 'Investir', 'epargner'),
  Assurance: sitePage(Routes.Assurance, 'Assurer', 'assurance'),
  MyVelbrio: webPage(Routes.MyVelbrio, 'Mon Velbrio', () => ENV.urlVelbrio),
  MyCarbonFootprint: sitePage(Routes.MyCarbonFootprint, 'Mon Empreinte Carbone', 'myCarbonFootprint'),
  BudgetManagement: sitePage(Routes.BudgetManagement, 'Gestion de budget', 'budgetManagement'),
  AccountSettings: sitePage(Routes.AccountSettings, 'Paramétrer mes comptes', 'accountSettings'),
  Bourse: sitePage(Routes.Bourse, 'Bourse', 'infoBourse'),
  Jovix: sitePage(Routes.Jovix, 'JOVIX', 'jovix'),
  PersonalizeCard: sitePage(Routes.PersonalizeCard, 'Personnaliser ma carte', 'personalizeCard'),
  Aide: sitePage(Routes.Aide, 'Aide', 'aide'),
  Documents: sitePage(Routes.Documents, 'Documents', 'documents'),
  Messagerie: builtPage(Routes.Messagerie, 'Messagerie', ({ newMsg }) =>
    WebViewPaths.messagerie(Boolean(newMsg)),
  ),
  ContactUs: { route: Routes.ContactUs, screen: ContactUs, options: { title: 'Contacter ma banque' } },
  SSEInfo,
  ChangeSecretCode: {
    route: Routes.ChangeSecretCode,
    screen: ChangeCodeSecret,
    options: secretCodeHeader,
  },
  ChangeSecretCodeSuccess: {
    route: Routes.ChangeSecretCodeSuccess,
    screen: ChangeCodeSecretSuccess,
    options: secretCodeHeader,
  },
};
