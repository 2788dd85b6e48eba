import { HUBS } from '@/shared/navigation/inTab';
import { CmpRoutes, MultiProfileRoutes, OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName } from '@/shared/navigation/routes';

type Paths = { readonly [Route in RouteName]?: string };

/** Screens of the tabs that links can open. Their paths follow that of the tab. */
export const tabs = {
  [Routes.Accueil]: {
    path: 'accueil',
    hub: HUBS.Accueil,
    screens: {
      [Routes.OperationsDetail]: 'operations',
      [Routes.Epargner]: 'epargner',
      [Routes.Assurance]: 'assurance',
      [Routes.EspacePrets]: 'emprunter',
      [Routes.Notifications]: 'notifications',
      [Routes.ContactHub]: 'contact',
      [Routes.ContactUs]: 'nous-contacter',
      [Routes.FindAgency]: 'trouver-agence',
    },
  },
  [Routes.Virements]: {
    path: 'virements',
    hub: HUBS.Virements,
    screens: {
      [Routes.VupriAddBeneficiaryBankDetails]: 'ajout-beneficiare',
      [Routes.SelectTransferSource]: 'saisie',
      [Routes.SuiviVirementInternational]: 'virements-inter/suivi',
      [Routes.UnifiedTransfersFollow]: 'suivi',
      [Routes.PelTransfer]: 'virements-pel/saisie',
      [Routes.PelTransferTracking]: 'virements-pel/suivi',
      [Routes.WeroHub]: 'wero',
      [Routes.WeroEnrollment]: 'wero-enrollment',
      [Routes.WeroScanQrCodeResultScreen]: 'wero-result-qr-code',
    },
  },
  [Routes.Cartes]: {
    path: 'cartes',
    hub: HUBS.Cartes,
    screens: { [Routes.CardDetail]: 'detail', [Routes.OpposeCard]: 'opposition-carte' },
  },
  [Routes.Autres]: {
    path: 'autres',
    hub: HUBS.Autres,
    screens: {
      [Routes.Prelevements]: 'prelevements',
      [Routes.AllRib]: 'rib',
      [Routes.Appointment]: 'rdv',
      [Routes.DonneesPersonnelles]: 'donnees-personnelles',
      [Routes.Bourse]: 'bourse',
      [Routes.About]: 'a-propos',
      [Routes.NotificationsSettings]: 'parametres-notifications',
      [Routes.Avantages]: 'avantages',
      [Routes.ChangeSecretCode]: 'changer-code-secret',
      [Routes.Creanciers]: 'creanciers',
      [Routes.MesDemandes]: 'demandes',
      [Routes.BudgetManagement]: 'gestion-budget',
      [Routes.ReviveListTest]: 'rzt',
      [Routes.ResiliationPrestation]: 'resiliation-prestation',
      [Routes.GaugeSettings]: 'parametres-jauge',
      [Routes.MyProfile]: 'profil',
      [CmpRoutes.PARAMETERS]: 'parametres-cookies',
      [Routes.GenericWebViewWithNavigationControls]: 'webview',
      [Routes.Aide]: 'aide',
      [Routes.Messagerie]: 'messagerie',
      [Routes.Documents]: 'documents',
    },
  },
} as const satisfies { [Tab in RouteName]?: { path: string; hub: RouteName; screens: Paths } };

/**
 * Screens of the tabs that open without a sign-in, because they show nothing of a customer. An advert on the
 * welcome screen can open a public page of the bank, which asks for a sign-in itself if it needs one.
 */
export const opensForAnybody: ReadonlySet<string> = new Set([
  Routes.ContactHub,
  Routes.ContactUs,
  Routes.FindAgency,
  Routes.Aide,
  Routes.About,
  CmpRoutes.PARAMETERS,
  Routes.ResiliationPrestation,
  Routes.GenericWebViewWithNavigationControls,
]);

/** Paths of the two tabs of the operations screen. */
export const operationsTabs = {
  [Routes.CurrentOperations]: 'courantes',
  [Routes.FutureOperations]: 'futures',
} as const satisfies Paths;

/** Titles of the pages that codes open. They stand in the red header until the page sets its own. */
export const pageTitles = {
  generic: '',
  otherApplication: 'Redirection...',
  opposition: 'Opposition carte',
  walletCard: 'Validation carte Apple',
} as const;

/** Paths of the screens outside the tabs. */
export const rootScreens = {
  [Routes.SessionAwareRedirect]: 'session-aware-redirect',
  [Routes.ReportFeedback]: 'donner-mon-avis',
  [Routes.Kwibo]: 'kwibo',
  [Routes.AccountDetailsRedirect]: 'detail-prestation',
  [MultiProfileRoutes.PROFILE_LIST]: 'gerer-identifiants',
  [Routes.ResiliationPrestationFromFirstAccess]: 'resiliation-prestation-anon',
  [Routes.App2AppWebView]: 'app2app',
  [OobRoutes.ENTRY]: 'vigilo',
  [OobRoutes.VALIDATE_TRANSACTION]: 'vigilo/validate/:transactionId',
} as const satisfies Paths;

export type Tab = keyof typeof tabs;
export type TabScreen<Name extends Tab> = keyof (typeof tabs)[Name]['screens'];
