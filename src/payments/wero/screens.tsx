/*
 * Maps the Wero routes to their screens, so that the navigation stack can open native steps and
 * web pages alike. Native screens are loaded by dynamic imports, and several of them name the
 * preload of the screen that follows. For a payment these links run from amount to account or
 * contact, then summary and success; for a request they run from amount to contact, account,
 * summary and success. The order of the constants matters, because one that is declared further
 * down can only be read later, inside an arrow function. The exported rows form two groups that
 * differ in their header.
 */
import { encodeText } from '@zq/core';
import { stepHeader } from '@/payments/common/stepHeader';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import { group, redHeader, type StackRow } from '@/shared/navigation/stackScreens';
import { builtPage, webPage } from '@/web/webview/webPages';
import { WebViewPaths } from '@/web/webview/WebViewPaths';
import { WeroCloseButton } from './components/WeroCloseButton';

/**
 * The loader resolves to the component and not to the module, because the screens are named
 * exports. The other loaders below follow the same pattern.
 */
const WeroHub = lazyScreen(() => import('./hub/WeroHubScreen').then((module) => module.WeroHubScreen));

const WeroGeneratingQrCode = lazyScreen(() =>
  import('./qr-code/WeroGeneratingQrCodeScreen').then((module) => module.WeroGeneratingQrCodeScreen),
);
const WeroScanInAppResult = lazyScreen(() =>
  import('./qr-code/WeroScanInAppResultScreen').then((module) => module.WeroScanInAppResultScreen),
);
const WeroScanOutOfAppResult = lazyScreen(() =>
  import('./qr-code/WeroScanOutOfAppResultScreen').then((module) => module.WeroScanOutOfAppResultScreen),
);

/**
 * Works in two steps: the first call fixes the kind of operation, and the second turns the route
 * parameters into an address. With 'demandes' the path is operations/demandes/ followed by the
 * encoded identifier. The default covers a missing identifier, so that encodeText gets a string
 * and the path never contains the word undefined.
 */
const weroOperation =
  (kind: 'demandes' | 'paiements') =>
  ({ idP2pRequest = '' }: Record<string, string | undefined>) =>
    WebViewPaths.operation(`operations/${kind}/${encodeText(idP2pRequest)}`);

/**
 * Supplies the parameters of both success routes. Each call returns a new object, so a change to
 * one cannot reach the other route.
 */
const noWeroRequest = () => ({ idP2pRequest: '' });

/** Header of the steps. Its cross asks whether the customer really wants to leave. */
const weroHeader = stepHeader(() => <WeroCloseButton />);

/**
 * Used by the two message steps, which sit in the group with the cross. The header function
 * returns null, so it draws nothing on the right.
 */
const withoutCross = { headerRight: () => null };

const WeroMessage = lazyScreen(() =>
  import('./send/WeroMessageScreen').then((module) => module.WeroMessageScreen),
);
/**
 * The arrow function is needed here: WeroSummary is declared further down, and reading its preload
 * directly would throw while this module loads.
 */
const WeroBeneficiaryContact = lazyScreen(
  () => import('./send/WeroContactScreen').then((module) => module.WeroContactScreen),
  { next: () => WeroSummary.preload() },
);
const WeroEmetteur = lazyScreen(() =>
  import('./send/WeroListAccountsScreen').then((module) => module.WeroListAccountsScreen),
);
const WeroAmount = lazyScreen(
  () => import('./send/WeroAmountScreen').then((module) => module.WeroAmountScreen),
  // Customers with a single account skip `WeroEmetteur`, so either screen can be the next.
  { next: () => Promise.all([WeroEmetteur.preload(), WeroBeneficiaryContact.preload()]) },
);

const WeroMessageRequest = lazyScreen(() =>
  import('./request/WeroMessageRequestScreen').then((module) => module.WeroMessageRequestScreen),
);
/**
 * Defers the read of WeroSummaryRequest for the same reason as in WeroBeneficiaryContact: that
 * constant does not exist yet at this point.
 */
const WeroBeneficiaryAccount = lazyScreen(
  () =>
    import('./request/WeroListAccountsRequestScreen').then((module) => module.WeroListAccountsRequestScreen),
  { next: () => WeroSummaryRequest.preload() },
);
/**
 * The preload can be passed directly, because WeroBeneficiaryAccount is already declared above.
 * Moving this constant above it would break the loading of the module.
 */
const WeroTransmitterContact = lazyScreen(
  () => import('./request/WeroContactRequestScreen').then((module) => module.WeroContactRequestScreen),
  { next: WeroBeneficiaryAccount.preload },
);
const WeroAmountRequest = lazyScreen(
  () => import('./request/WeroAmountGetPlafondScreen').then((module) => module.WeroAmountGetPlafondScreen),
  { next: WeroTransmitterContact.preload },
);

const WeroTransferSuccess = lazyScreen(() =>
  import('./send/WeroTransferSuccessScreen').then((module) => module.WeroTransferSuccessScreen),
);
const WeroSummary = lazyScreen(
  () => import('./send/WeroSummaryScreen').then((module) => module.WeroSummaryScreen),
  { next: WeroTransferSuccess.preload },
);
const WeroRequestSuccess = lazyScreen(() =>
  import('./request/WeroRequestSuccessScreen').then((module) => module.WeroRequestSuccessScreen),
);
const WeroSummaryRequest = lazyScreen(
  () => import('./request/WeroSummaryRequestScreen').then((module) => module.WeroSummaryRequestScreen),
  { next: WeroRequestSuccess.preload },
);

/**
 * The first group holds the hub, the web pages and the outcomes, where there is no step to
 * abandon. The second holds the steps. Two of its routes have nearly the same name:
 * WeroScanQrCodeResultScreen opens the result of a scan outside the application, and
 * WeroScanQrCodeResult the result of a scan inside it.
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
