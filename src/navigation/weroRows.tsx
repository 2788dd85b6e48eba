import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { WebViewPaths } from '@/webview/WebViewPaths';
import { WeroCloseButton } from '@/wero/components/WeroCloseButton';
import { lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import { group, pending, redHeader, type ScreenContext, type StackRow } from './stackScreens';
import { builtPage, webPage } from './webPages';
import { wizardHeader } from './wizardHeader';

const WeroHub = lazyScreen(() => import('@/wero/hub/WeroHubScreen').then((module) => module.WeroHubScreen));

const weroOperation =
  (kind: 'demandes' | 'paiements') =>
  ({ idP2pRequest = '' }: Record<string, string | undefined>) =>
    WebViewPaths.operation(`operations/${kind}/${encodeURIComponent(idP2pRequest)}`);

const noWeroRequest = () => ({ idP2pRequest: '' });

/** The steps of a payment between people ask before they are given up. */
const weroHeader = (context: Pick<ScreenContext, 'navigation'>): NativeStackNavigationOptions => ({
  ...wizardHeader(context),
  headerRight: () => <WeroCloseButton />,
});

const withoutCross = { headerRight: () => null };

export const weroRows: StackRow[] = [
  ...group(redHeader, [
    { route: Routes.WeroHub, screen: WeroHub, options: { title: 'Wero' } },
    webPage(Routes.WeroEnrollment, 'Wero', () => WebViewPaths.EPI()),
    { ...pending(Routes.WeroTransferSuccess, "Envoi d'argent Wero"), params: noWeroRequest },
    { ...pending(Routes.WeroRequestSuccess, "Demande d'argent Wero"), params: noWeroRequest },
    webPage(Routes.WeroSettings, 'Mes paramètres Wero', () => WebViewPaths.EPI('parametrage')),
    webPage(Routes.WeroOperations, 'Mes opérations Wero', () => WebViewPaths.operation('operations')),
    webPage(Routes.WeroPendingOperations, 'Mes opérations Wero', () =>
      WebViewPaths.operation('operations/demandes?status=PENDING'),
    ),
    builtPage(Routes.WeroOperationsRequest, 'Mes opérations Wero', weroOperation('demandes')),
    builtPage(Routes.WeroOperationsTransfer, 'Mes opérations Wero', weroOperation('paiements')),
    pending(Routes.WeroGeneratedQrCode, 'Ma demande par QR Code Wero'),
  ]),
  ...group(weroHeader, [
    pending(Routes.WeroScanQrCodeResultScreen),
    pending(Routes.WeroScanQrCodeResult),
    pending(Routes.WeroEmetteur),
    pending(Routes.WeroTransmitterContact),
    pending(Routes.WeroBeneficiaryContact),
    pending(Routes.WeroBeneficiaryAccount),
    pending(Routes.WeroAmount),
    pending(Routes.WeroAmountRequest),
    pending(Routes.WeroSummaryRequest),
    pending(Routes.WeroSummary),
    { ...pending(Routes.WeroMessage), options: withoutCross },
    { ...pending(Routes.WeroMessageRequest), options: withoutCross },
  ]),
];
