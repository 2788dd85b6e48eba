import { ENV } from '@zq/core';
import { WebViewPaths } from '@/webview/WebViewPaths';
import { Routes } from './routes';
import { group, makeStack, pending, redHeader, type StackRow } from './stackScreens';
import { builtPage, sitePage, webPage } from './webPages';

const weroOperation =
  (kind: 'demandes' | 'paiements') =>
  ({ idP2pRequest = '' }: Record<string, string | undefined>) =>
    WebViewPaths.operation(`operations/${kind}/${encodeURIComponent(idP2pRequest)}`);

const noWeroRequest = () => ({ idP2pRequest: '' });

export const transfersRows: StackRow[] = [
  pending(Routes.TransfersHub, 'Virements'),
  ...[
    Routes.SelectTransferSource,
    Routes.SelectTransferDestination,
    Routes.SelectTransferType,
    Routes.UpdateTransferType,
    Routes.CreateTransferAmount,
    Routes.UpdateTransferAmount,
    Routes.CreateTransferReason,
    Routes.UpdateTransferReason,
    Routes.CreatePermanentTransferPeriodicity,
    Routes.UpdatePermanentTransferPeriodicity,
    Routes.CreatePermanentTransferStartDate,
    Routes.UpdatePermanentTransferStartDate,
    Routes.CreatePermanentTransferEndDate,
    Routes.UpdatePermanentTransferEndDate,
    Routes.CreatePermanentTransferEndDateOptions,
    Routes.UpdatePermanentTransferEndDateOptions,
    Routes.TransferConfirmation,
    Routes.TransferSuccess,
    Routes.VupriDetailsTransferSuccess,
  ].map((route) => pending(route)),

  ...group(redHeader, [
    pending(Routes.WeroHub, 'Wero'),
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
  ...[
    Routes.WeroScanQrCodeResultScreen,
    Routes.WeroScanQrCodeResult,
    Routes.WeroEmetteur,
    Routes.WeroTransmitterContact,
    Routes.WeroBeneficiaryContact,
    Routes.WeroBeneficiaryAccount,
    Routes.WeroAmount,
    Routes.WeroAmountRequest,
    Routes.WeroSummaryRequest,
    Routes.WeroSummary,
    Routes.WeroMessage,
    Routes.WeroMessageRequest,
  ].map((route) => pending(route)),

  ...group(redHeader, [
    pending(Routes.WebViewVirementInternational, 'Virement International'),
    sitePage(Routes.VupriLimitIncrease, 'Gestion des plafonds', 'limitIncrease'),
    pending(Routes.HubTransferTracking, 'Suivi de virement'),
    pending(Routes.UnifiedTransfersFollow, 'Suivi de virement'),
    pending(Routes.OneOffTransferDetail),
    pending(Routes.PermanentTransferDetail),
    pending(Routes.PaymentDetail),
    sitePage(Routes.SuiviVirementInternational, 'Virement International', 'suiviVirementInternational'),
    pending(Routes.VupriManageBeneficiaries, 'Mes bénéficiaires'),
    pending(Routes.VupriDetailsBeneficiary),
    pending(Routes.VupriEditBeneficiary, 'Modifier bénéficiaires'),
    pending(Routes.VupriAddBeneficiaryBankDetails, 'Ajouter un bénéficiaire'),
    pending(Routes.VupriAddBeneficiaryPersonalInfos, 'Ajouter un bénéficiaire'),
    pending(Routes.VupriAddBeneficiaryRecap, 'Ajouter un bénéficiaire'),
    pending(Routes.VupriAddBeneficiarySuccess, 'Ajouter un bénéficiaire'),
    pending(Routes.PelTransfer, 'Virement PEL'),
    pending(Routes.PelTransferSuccess, 'Confirmation'),
    webPage(
      Routes.DiscoverPel,
      'Découvrez les avantages du PEL',
      () => `${ENV.zqStaticsBaseUrl}${WebViewPaths.discoverPel()}`,
    ),
    pending(Routes.PelTransferTracking, 'Suivi PEL'),
    pending(Routes.PelTransferTrackingDetail),
  ]),
];

export const TransfersNavigator = makeStack(Routes.TransfersHub, transfersRows);
