/*
 * Builds the stack rows of the Wero feature: its hub, web pages, QR code results, and the steps
 * for sending and requesting money. The rows fall into two groups by header: red with a title, or
 * the wizard's with a closing cross. The steps of each journey are chained through next, from the
 * amount to the success screen, so that later steps can be loaded ahead. Some links read preload
 * at once and others through an arrow, which makes the order of the declarations matter.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { WebViewPaths } from '@/webview/WebViewPaths';
import { WeroCloseButton } from '@/wero/components/WeroCloseButton';
import { lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import { group, redHeader, type ScreenContext, type StackRow } from './stackScreens';
import { builtPage, webPage } from './webPages';
import { wizardHeader } from './wizardHeader';

/**
 * No next here: the hub does not name a screen to load ahead.
 */
const WeroHub = lazyScreen(() => import('@/wero/hub/WeroHubScreen').then((module) => module.WeroHubScreen));

const WeroGeneratingQrCode = lazyScreen(() =>
  import('@/wero/qr-code/WeroGeneratingQrCodeScreen').then((module) => module.WeroGeneratingQrCodeScreen),
);
const WeroScanInAppResult = lazyScreen(() =>
  import('@/wero/qr-code/WeroScanInAppResultScreen').then((module) => module.WeroScanInAppResultScreen),
);
const WeroScanOutOfAppResult = lazyScreen(() =>
  import('@/wero/qr-code/WeroScanOutOfAppResultScreen').then((module) => module.WeroScanOutOfAppResultScreen),
);

/**
 * Takes the kind when the table is built and the parameters when the page's address is needed. The
 * identifier is encoded so that it stays one segment of the path: 'demandes' with 'a/b' gives
 * operations/demandes/a%2Fb. Without an identifier the path ends in operations/demandes/.
 */
const weroOperation =
  (kind: 'demandes' | 'paiements') =>
  ({ idP2pRequest = '' }: Record<string, string | undefined>) =>
    WebViewPaths.operation(`operations/${kind}/${encodeURIComponent(idP2pRequest)}`);

/**
 * Initial parameters for the two success screens, so that idP2pRequest is a string even when the
 * caller leaves it out. A caller's own value goes over this one.
 */
const noWeroRequest = () => ({ idP2pRequest: '' });

/** The steps of a payment between people ask before they are given up. */
const weroHeader = (context: Pick<ScreenContext, 'navigation'>): NativeStackNavigationOptions => ({
  ...wizardHeader(context),
  // Must stay after the spread, since wizardHeader sets a headerRight of its own that closes a
  // transfer.
  headerRight: () => <WeroCloseButton />,
});

/**
 * Takes the cross off a single row: group spreads a row's options after the shared ones, so this
 * headerRight wins. Leaving the key out would keep the cross.
 */
const withoutCross = { headerRight: () => null };

const WeroMessage = lazyScreen(() =>
  import('@/wero/send/WeroMessageScreen').then((module) => module.WeroMessageScreen),
);
/**
 * WeroSummary is declared further down, so its preload may be read only when next is called.
 */
const WeroBeneficiaryContact = lazyScreen(
  () => import('@/wero/send/WeroContactScreen').then((module) => module.WeroContactScreen),
  { next: () => WeroSummary.preload() },
);
const WeroEmetteur = lazyScreen(() =>
  import('@/wero/send/WeroListAccountsScreen').then((module) => module.WeroListAccountsScreen),
);
/**
 * The next step is either the choice of an account or the choice of a contact, so both are named.
 */
const WeroAmount = lazyScreen(
  () => import('@/wero/send/WeroAmountScreen').then((module) => module.WeroAmountScreen),
  // Who has a single account is not asked for it.
  { next: () => Promise.all([WeroEmetteur.preload(), WeroBeneficiaryContact.preload()]) },
);

const WeroMessageRequest = lazyScreen(() =>
  import('@/wero/request/WeroMessageRequestScreen').then((module) => module.WeroMessageRequestScreen),
);
const WeroBeneficiaryAccount = lazyScreen(
  () =>
    import('@/wero/request/WeroListAccountsRequestScreen').then(
      (module) => module.WeroListAccountsRequestScreen,
    ),
  { next: () => WeroSummaryRequest.preload() },
);
/**
 * Reads preload while the module loads, so WeroBeneficiaryAccount has to stay above.
 * WeroAmountRequest depends on this const in the same way.
 */
const WeroTransmitterContact = lazyScreen(
  () => import('@/wero/request/WeroContactRequestScreen').then((module) => module.WeroContactRequestScreen),
  { next: WeroBeneficiaryAccount.preload },
);
const WeroAmountRequest = lazyScreen(
  () =>
    import('@/wero/request/WeroAmountGetPlafondScreen').then((module) => module.WeroAmountGetPlafondScreen),
  { next: WeroTransmitterContact.preload },
);

const WeroTransferSuccess = lazyScreen(() =>
  import('@/wero/send/WeroTransferSuccessScreen').then((module) => module.WeroTransferSuccessScreen),
);
/**
 * WeroTransferSuccess must stay declared above for its preload to be readable here; the same holds
 * for WeroRequestSuccess and WeroSummaryRequest.
 */
const WeroSummary = lazyScreen(
  () => import('@/wero/send/WeroSummaryScreen').then((module) => module.WeroSummaryScreen),
  { next: WeroTransferSuccess.preload },
);
const WeroRequestSuccess = lazyScreen(() =>
  import('@/wero/request/WeroRequestSuccessScreen').then((module) => module.WeroRequestSuccessScreen),
);
const WeroSummaryRequest = lazyScreen(
  () => import('@/wero/request/WeroSummaryRequestScreen').then((module) => module.WeroSummaryRequestScreen),
  { next: WeroRequestSuccess.preload },
);

/**
 * Both groups switch the header on, which makeStack hides by default. In the first, each row
 * brings its title. In the second, rows bring none and keep the wizard's empty one, so a title
 * added to a row there would appear in the header. The order of the rows does not decide where a
 * stack starts: makeStack is told that separately.
 */
export const weroRows: StackRow[] = [
  ...group(redHeader, [
    { route: Routes.WeroHub, screen: WeroHub, options: { title: 'Wero' } },
    webPage(Routes.WeroEnrollment, 'Wero', () => WebViewPaths.EPI()),
    {
      route: Routes.WeroTransferSuccess,
      screen: WeroTransferSuccess,
      options: { title: "Envoi d'argent Wero" },
      params: noWeroRequest,
    },
    {
      route: Routes.WeroRequestSuccess,
      screen: WeroRequestSuccess,
      options: { title: "Demande d'argent Wero" },
      params: noWeroRequest,
    },
    webPage(Routes.WeroSettings, 'Mes paramètres Wero', () => WebViewPaths.EPI('parametrage')),
    webPage(Routes.WeroOperations, 'Mes opérations Wero', () => WebViewPaths.operation('operations')),
    webPage(Routes.WeroPendingOperations, 'Mes opérations Wero', () =>
      WebViewPaths.operation('operations/demandes?status=PENDING'),
    ),
    builtPage(Routes.WeroOperationsRequest, 'Mes opérations Wero', weroOperation('demandes')),
    builtPage(Routes.WeroOperationsTransfer, 'Mes opérations Wero', weroOperation('paiements')),
    {
      route: Routes.WeroGeneratedQrCode,
      screen: WeroGeneratingQrCode,
      options: { title: 'Ma demande par QR Code Wero' },
    },
  ]),
  ...group(weroHeader, [
    { route: Routes.WeroScanQrCodeResultScreen, screen: WeroScanOutOfAppResult },
    { route: Routes.WeroScanQrCodeResult, screen: WeroScanInAppResult },
    { route: Routes.WeroEmetteur, screen: WeroEmetteur },
    { route: Routes.WeroTransmitterContact, screen: WeroTransmitterContact },
    { route: Routes.WeroBeneficiaryContact, screen: WeroBeneficiaryContact },
    { route: Routes.WeroBeneficiaryAccount, screen: WeroBeneficiaryAccount },
    { route: Routes.WeroAmount, screen: WeroAmount },
    { route: Routes.WeroAmountRequest, screen: WeroAmountRequest },
    { route: Routes.WeroSummaryRequest, screen: WeroSummaryRequest },
    { route: Routes.WeroSummary, screen: WeroSummary },
    { route: Routes.WeroMessage, screen: WeroMessage, options: withoutCross },
    { route: Routes.WeroMessageRequest, screen: WeroMessageRequest, options: withoutCross },
  ]),
];
