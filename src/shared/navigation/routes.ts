import type { OobTransactionInfo } from '@zq/oob-sdk';
import type { InAppUpdates, UpdateCheck } from '@zq/platform';
import type { PackageRouteName } from './packageRoutes';

/** Names of all screens, tabs and navigators. The analytics use the same names. */
export const Routes = {
  // Entry, sections and redirects
  AccountDetailsRedirect: 'AccountDetailsRedirect',
  AppEntryLoading: 'AppEntryLoading',
  FirstAccessSection: 'FirstAccessSection',
  UpdateApplication: 'UpdateApplication',
  MainAppSection: 'MainAppSection',
  SessionAwareRedirect: 'SessionAwareRedirect',
  // Tabs of the main section
  Accueil: 'Accueil',
  Autres: 'Autres',
  Cartes: 'Cartes',
  Contact: 'Contact',
  Virements: 'Virements',
  // Sign-in and security
  Authentication: 'Authentication',
  ChangeSecretCode: 'ChangeSecretCode',
  ChangeSecretCodeSuccess: 'ChangeSecretCodeSuccess',
  CsaAuthentication: 'CsaAuthentication',
  Dsp2Reauth: 'Dsp2Reauth',
  FirstAccess: 'FirstAccess',
  ReattributionCodeSecret: 'ReattributionCodeSecret',
  TelephoneSecuNonActive: 'TelephoneSecuNonActive',
  TelephoneSecuNonDeclare: 'TelephoneSecuNonDeclare',
  TelephoneSecuNonEnrole: 'TelephoneSecuNonEnrole',
  TelephoneSecuModification: 'TelephoneSecuModification',
  VKAuthentication: 'VKAuthentication',
  OOBAuthentication: 'OOBAuthentication',
  BiometricAuthentication: 'BiometricAuthentication',
  RestitutionIdentifiant: 'RestitutionIdentifiant',
  WebscrapingReauth: 'WebScrapingReauth',
  ZoneSecu: 'ZoneSecu',
  // Signed-out home, help and prospects
  GaugeHome: 'GaugeHome',
  GaugeSettings: 'GaugeSettings',
  Prospects: 'Prospects',
  ResiliationPrestationFromFirstAccess: 'ResiliationPrestationFromFirstAccess',
  ContestOrReclamationFromFirstAccess: 'ContestOrReclamationFromFirstAccess',
  ProspectsRequestOnline: 'ProspectsRequestOnline',
  ProspectsRequestInAgency: 'ProspectsRequestInAgency',
  HelpUrgency: 'HelpUrgency',
  // Home, accounts and operations
  ABMCharacteristics: 'ABMCharacteristics',
  ABMDetails: 'ABMDetails',
  AccountCharacteristic: 'AccountCharacteristic',
  AccountSettings: 'AccountSettings',
  HomeHub: 'HomeHub',
  AccueilDefaultWebview: 'AccueilDefaultWebview',
  AddExternalBank: 'AddExternalBank',
  AddExternalBankAccount: 'AddExternalBankAccount',
  AllRib: 'AllRib',
  Comptes: 'Comptes',
  CurrentOperations: 'CurrentOperations',
  DetailBourse: 'DetailBourse',
  DetailAgregation: 'DetailAgregation',
  ExternalAccounts: 'ExternalAccounts',
  FutureOperations: 'FutureOperations',
  LifeInsuranceAction: 'LifeInsuranceAction',
  Documents: 'Documents',
  MyCarbonFootprint: 'MyCarbonFootprint',
  Notifications: 'Notifications',
  NotificationsDetail: 'NotificationsDetail',
  OneOperationDetail: 'OneOperationDetail',
  OperationsDetail: 'OperationsDetail',
  PonCatUnavailable: 'PonCatUnavailable',
  RIB: 'RIB',
  SbmRlvDetailPEP: 'SbmRlvDetailPEP',
  WidgetsConfiguration: 'WidgetsConfiguration',
  AssuranceVieDetail: 'AssuranceVieDetail',
  OperationCategory: 'OperationCategory',
  OperationSubCategory: 'OperationSubCategory',
  Carbo: 'Carbo',
  DetailCat: 'DetailCat',
  PointageRecapError: 'PointageRecapError',
  // Product and offer pages
  Assurance: 'Assurance',
  AssuranceWithoutHeader: 'AssuranceWithoutHeader',
  Avantages: 'Avantages',
  Jovix: 'Jovix',
  Bourse: 'Bourse',
  BudgetManagement: 'BudgetManagementWebView',
  DiscoverPelagio: 'DiscoverPelagio',
  Epargner: 'Epargner',
  EpargnerWithoutHeader: 'EpargnerWithoutHeader',
  Investir: 'Investir',
  InvestirWithoutHeader: 'InvestirWithoutHeader',
  EspacePrets: 'EspacePrets',
  CreditFluvia: 'CreditFluvia',
  EspacePretsWithoutHeader: 'EspacePretsWithoutHeader',
  GestionConseil: 'GestionConseil',
  GestionDeleguee: 'GestionDeleguee',
  LivretA: 'LivretA',
  MyVelbrio: 'MyVelbrio',
  Parrainage: 'Parrainage',
  Patrimoine: 'Patrimoine',
  InvestirOuEmprunter: 'InvestirOuEmprunter',
  PelagioDetails: 'PelagioDetails',
  // Transfers, beneficiaries and follow-up
  UnifiedTransfersFollow: 'UnifiedTransfersFollow',
  PermanentTransferDetail: 'PermanentTransferDetail',
  OneOffTransferDetail: 'OneOffTransferDetail',
  PaymentDetail: 'PaymentDetail',
  SuiviVirementInternational: 'SuiviVirementInternational',
  TabVirements: 'TabVirements',
  TransfersHub: 'TransfersHub',
  SelectTransferSource: 'SelectTransferSource',
  SelectTransferDestination: 'SelectTransferDestination',
  SelectTransferType: 'SelectTransferType',
  UpdateTransferType: 'UpdateTransferType',
  VupriAddBeneficiaryBankDetails: 'VupriAddBeneficiaryBankDetails',
  VupriAddBeneficiaryPersonalInfos: 'VupriAddBeneficiaryPersonalInfos',
  VupriAddBeneficiaryRecap: 'VupriAddBeneficiaryRecap',
  VupriAddBeneficiarySuccess: 'VupriAddBeneficiarySuccess',
  CreateTransferAmount: 'CreateTransferAmount',
  UpdateTransferAmount: 'UpdateTransferAmount',
  TransferConfirmation: 'TransferConfirmation',
  VupriDetailsBeneficiary: 'VupriDetailsBeneficiary',
  VupriEditBeneficiary: 'VupriEditBeneficiary',
  VupriManageBeneficiaries: 'VupriManageBeneficiaries',
  VupriLimitIncrease: 'VupriLimitIncrease',
  CreateTransferReason: 'CreateTransferReason',
  UpdateTransferReason: 'UpdateTransferReason',
  TransferSuccess: 'TransferSuccess',
  VupriDetailsTransferSuccess: 'VupriDetailsTransferSuccess',
  HubTransferTracking: 'HubTransferTracking',
  CreatePermanentTransferPeriodicity: 'CreatePermanentTransferPeriodicity',
  UpdatePermanentTransferPeriodicity: 'UpdatePermanentTransferPeriodicity',
  CreatePermanentTransferStartDate: 'CreatePermanentTransferStartDate',
  UpdatePermanentTransferEndDateOptions: 'UpdatePermanentTransferEndDateOptions',
  CreatePermanentTransferEndDateOptions: 'CreatePermanentTransferEndDateOptions',
  WebViewVirementInternational: 'WebViewVirementInternational',
  CreatePermanentTransferEndDate: 'CreatePermanentTransferEndDate',
  UpdatePermanentTransferEndDate: 'UpdatePermanentTransferEndDate',
  UpdatePermanentTransferStartDate: 'UpdatePermanentTransferStartDate',
  PelTransfer: 'PelTransfer',
  PelTransferSuccess: 'PelTransferSuccess',
  DiscoverPel: 'DiscoverPel',
  PelTransferTracking: 'PelTransferTracking',
  PelTransferTrackingDetail: 'PelTransferTrackingDetail',
  // Cards
  CardDetail: 'CardDetail',
  CardsHub: 'CardsHub',
  DiscoverCards: 'DiscoverCards',
  OpposeCard: 'OpposeCard',
  PersonalizeCard: 'PersonalizeCard',
  ZqBankCards: 'ZqBankCards',
  ReclamationCard: 'ReclamationCard',
  WebViewOppositionCarte: 'WebViewOppositionCarte',
  OppositionCarteParId: 'OppositionCarteParId',
  // Wero
  WeroHub: 'WeroHub',
  WeroSettings: 'WeroSettings',
  WeroEnrollment: 'WeroEnrollment',
  WeroEmetteur: 'WeroEmetteur',
  WeroBeneficiaryContact: 'WeroBeneficiaryContact',
  WeroAmount: 'WeroAmount',
  WeroSummary: 'WeroSummary',
  WeroMessage: 'WeroMessage',
  WeroTransferSuccess: 'WeroTransferSuccess',
  WeroOperations: 'WeroOperations',
  WeroOperationsRequest: 'WeroOperationsRequest',
  WeroPendingOperations: 'WeroPendingOperations',
  WeroBeneficiaryAccount: 'WeroBeneficiaryAccount',
  WeroSummaryRequest: 'WeroSummaryRequest',
  WeroOperationsTransfer: 'WeroOperationsTransfer',
  WeroAmountRequest: 'WeroAmountRequest',
  WeroMessageRequest: 'WeroMessageRequest',
  WeroRequestSuccess: 'WeroRequestSuccess',
  WeroTransmitterContact: 'WeroTransmitterContact',
  WeroScanQrCodeResult: 'WeroScanQrCodeResult',
  WeroScanQrCodeResultScreen: 'WeroScanQrCodeResultScreen',
  WeroQrCode: 'WeroQrCode',
  WeroScannerQrCode: 'WeroScannerQrCode',
  WeroMyQrCode: 'WeroMyQrCode',
  WeroGeneratedQrCode: 'WeroGeneratedQrCode',
  // Others tab, profile and settings
  About: 'About',
  OthersHub: 'OthersHub',
  Creanciers: 'Creanciers',
  DonneesPersonnelles: 'DonneesPersonnelles',
  DonneurOrdreHLVtoZQ: 'DonneurOrdreHLVtoZQ',
  LegalNotice: 'LegalNotice',
  MesDemandes: 'MesDemandes',
  MyProfile: 'MyProfile',
  NewFeatures: 'NewFeatures',
  NotificationsSettings: 'NotificationsSettings',
  Prelevements: 'Prelevements',
  ProfilCoordonnees: 'ProfilCoordonnees',
  ProfilSituation: 'ProfilSituation',
  ResidenceFiscale: 'ResidenceFiscale',
  CharteCookiesCMP: 'CharteCookiesCMP',
  WebViewAccessibilityInfo: 'WebViewAccessibilityInfo',
  EspaceConsentements: 'EspaceConsentements',
  ResiliationPrestation: 'ResiliationPrestation',
  ContestOrReclamation: 'ContestOrReclamation',
  // Contact and help
  Aide: 'Aide',
  Appointment: 'Appointment',
  ContactHub: 'ContactHub',
  ContactUs: 'ContactUs',
  FindAgency: 'WebViewFindAgency',
  Messagerie: 'Messagerie',
  PaymentMethod: 'PaymentMethod',
  CustomerPortalAndSecurity: 'CustomerPortalAndSecurity',
  Emergency: 'Emergency',
  Insurance: 'Insurance',
  Savings: 'Savings',
  Loan: 'Loan',
  BanksAccount: 'BanksAccount',
  ReportFeedback: 'ReportFeedback',
  ContactUsWebview: 'ContactUsWebview',
  // Assistant and onboarding
  OnboardingStack: 'OnboardingStack',
  OnboardingVirementsStack: 'OnboardingVirementsStack',
  OnboardingAssuranceStack: 'OnboardingAssuranceStack',
  OnboardingCartesStack: 'OnboardingCartesStack',
  OnboardingEmprunterStack: 'OnboardingEmprunterStack',
  OnboardingEpargnerStack: 'OnboardingEpargnerStack',
  OnboardingVirements: 'OnboardingVirements',
  Kwibo: 'Kwibo',
  KwiboWebViewPanelTrigger: 'KwiboWebViewPanelTrigger',
  KwiboWebViewPanel: 'KwiboWebViewPanel',
  // Generic web views
  App2AppWebView: 'App2AppWebView',
  GenericWebViewWithNavigationControls: 'GenericWebViewWithNavigationControls',
  GenericWebViewWithoutNavigationControls: 'GenericWebViewWithoutNavigationControls',
  // Developer tools
  AppLinkTester: 'AppLinkTester',
  BridgeTester: 'BridgeTester',
  BridgeTesterWebView: 'BridgeTesterWebView',
  Test: 'Test',
  ContextualHelpTester: 'ContextualHelpTester',
  WebViewTester: 'WebViewTester',
  WebViewCookiesTester: 'WebViewCookiesTester',
  ReviveListTest: 'ReviveListTest',
  FirebaseServicesTest: 'FirebaseServicesTest',
  UserAgentHandler: 'UserAgentHandler',
} as const;

export type RouteKey = keyof typeof Routes;
export type RouteName = (typeof Routes)[RouteKey] | PackageRouteName;

/** Parameters of the screens. After a reload in a browser, all of them are missing. */
export type RouteParameters = {
  /** True if the customer comes from a gauge that shows a balance. */
  HelpUrgency: { isJaugeConfigurable?: boolean };
  ContactHub: { parentScreen?: 'Contact' | 'Accueil' };
  ContactUs: {
    /** True if opened from the links for help and urgent cases, where no tab bar lies below the page. */
    fromHelpUrgency?: boolean;
  };
  WeroTransferSuccess: { idP2pRequest?: string | number };
  WeroRequestSuccess: { idP2pRequest?: string | number };
  /** Account that receives the money, and the amount as the customer typed it. */
  WeroGeneratedQrCode: { idEpiMoyenPaiement?: string; amount?: string };
  /** `data` is the bank's answer about a scanned code. */
  WeroScanQrCodeResult: { data?: object; useCase?: 'SCAN' | 'SCAN_ON_TRANSFER' | 'SCAN_ON_REQUEST' };
  /** `url` is the text of the scanned code. */
  WeroScanQrCodeResultScreen: { url?: string };
  /** `onSuccess` receives the bank's answer about the scanned code. */
  WeroScannerQrCode: { onSuccess?: (data: never) => void };
  AppEntryLoading: { sessionExpired?: boolean; cleanUp?: () => void } & Intention;
  CmpMain: Intention;
  CmpParameters: Intention;
  OnboardingStack: Intention;
  OperationsDetail: {
    idTechnique?: string;
    typePrestation?: string;
    idTechniquePourMobile?: string;
    produitPrestation?: string;
    screen?: string;
    params?: object;
  };
  RIB: { idTechnique?: string };
  /** True after the settings of the gauge were saved. The screen then shows a confirmation. */
  OthersHub: { saveGaugeSettings?: boolean };
  WebViewCookiesTester: { url?: string; webViewTitle?: string };
  ABMDetails: {
    idTechniquePourMobile?: string;
    /** Same value, under the name that the header reads. */
    idTechnique?: string;
    isFutureOperations?: boolean;
    typePrestation?: string;
    produitPrestation?: string;
  };
  ABMCharacteristics: { idTechniquePourMobile?: string };
  AccountCharacteristic: { idTechnique?: string; typePrestation?: string; produit?: string };
  UpdateApplication: { result: UpdateCheck; inAppUpdates?: InAppUpdates };
  SessionAwareRedirect: {
    redirectPayload?: object;
    /** True if the campaign of the payload has been reported. */
    isReported?: boolean;
    redirectRoute?: RouteName;
    redirectParams?: object;
    redirectWithAuth?: boolean;
  };
  AccountDetailsRedirect: { idTechnique?: string };
  /** `refSI` is the reference of the order. */
  OneOffTransferDetail: { refSI?: string };
  PaymentDetail: { refSI?: string };
  PelTransferSuccess: { montant?: number; dateExecution?: string };
  PelTransferTrackingDetail: {
    idVirement?: string;
    /** Status as the list shows it. */
    status?: string;
    statusLedKind?: 'inProgress' | 'active' | 'inactive' | 'blocked';
  };
  ADD_PROFILE: FromProfileList;
  RENAME_PROFILE: FromProfileList;
  DELETE_PROFILE: FromProfileList;
  'OOBSDK/ENTRY': {
    /** Where the customer comes from. */
    provenance?: string;
  } & ActivationAnswers;
  'OOBSDK/TUTORIAL': { mode?: 'tutorial' | 'activation' } & ActivationAnswers;
  'OOBSDK/ACTIVATION_STEPS': { homeNavigationPayload?: Place } & ActivationAnswers;
  'OOBSDK/TRANSACTION_DETAIL': { transaction?: OobTransactionInfo };
  'OOBSDK/VALIDATE_TRANSACTION': {
    transactionId?: string;
    startInAcceptState?: boolean;
    /** Operation that was asked for, if another one must be approved first. */
    laterTransactionId?: string;
  } & ApprovalAnswers;
  'OOBSDK/VALIDATE_TRANSACTION_SUCCESS': {
    seaTemplateId?: string;
    templateHTML?: string;
    transactionType?: string;
    appEntryNavigationPayload?: Place;
  };
  'OOBSDK/POOLING_TRANSACTION': {
    transactionId?: string;
    /** Name of the phone on which the customer approves. */
    terminalName?: string;
    /** Address of the bank's site, with the prefix of the signing services. */
    zqSiteBaseUrl?: string;
    expiration_date_hh?: string;
    expiration_date_mm?: string;
    homeNavigationPayload?: Place;
  } & ApprovalAnswers;
  'OOBSDK/POOLING_TRANSACTION_SUCCESS': { homeNavigationPayload?: Place };
  'BIOSDK/BIOMETRIC_ACTIVATION_SUCCESS': { homeNavigationPayload?: Place };
};

/**
 * Place that a link or a notification has requested. Screens that open before it pass it on to the entry
 * screen.
 */
type Intention = {
  debranchement?: object;
  /** Customer of the notification, if it is for another customer of the device. */
  profile?: { localId: string; label: string };
};

/**
 * `emplacement` says whether the list of profiles was opened before the sign-in ("authentification") or after
 * it ("autres").
 */
type FromProfileList = { emplacement?: string };

/** Callbacks that run after an activation, instead of opening the usual next screen. */
type ActivationAnswers = {
  /** Runs if the customer closes the result. */
  onOobEnrollmentSuccess?: () => void;
  /** Runs if the customer gives up the activation. */
  onOobEnrollmentFailure?: () => void;
};

/** Callbacks with the outcome of an approval. Only one of them runs, and only once. */
type ApprovalAnswers = {
  /** Returns true if the screen for the approval must close. */
  onTransactionApproved?: () => boolean;
  /** Receives true if the customer has refused, and false if something failed. */
  onTransactionRefused?: (isRefused: boolean) => void;
  /** Runs if the customer leaves without a decision. */
  onBackPress?: () => void;
};

type Place = { name: RouteName; params?: object };

export type ParametersOf<Name extends RouteName> = Name extends keyof RouteParameters
  ? RouteParameters[Name]
  : object;

/** Navigation for screens. It accepts every route of the application, and only names that exist. */
export type Navigation = {
  navigate: <Name extends RouteName>(route: Name, params?: ParametersOf<Name>) => void;
  replace: <Name extends RouteName>(route: Name, params?: ParametersOf<Name>) => void;
  popTo: <Name extends RouteName>(route: Name, params?: ParametersOf<Name>) => void;
  push: <Name extends RouteName>(route: Name, params?: ParametersOf<Name>) => void;
  goBack: () => void;
  canGoBack: () => boolean;
  isFocused: () => boolean;
  setOptions: (options: object) => void;
  setParams: (params: object) => void;
  addListener: (event: string, listener: (event: { preventDefault: () => void }) => void) => () => void;
};

export type ScreenProps<Name extends RouteName> = {
  route: { key: string; name: Name; params?: ParametersOf<Name> };
  navigation: Navigation;
};
