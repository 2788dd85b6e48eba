import { multiProfileScreenEvents } from './multiProfileEvents';
import { rows } from './rows';
import {
  commonCeilingIncreaseValues,
  commonPartnerValues,
  commonQRCodeWeroValues,
  commonVopValues,
  commonWeroValues,
  defaultWeroValues,
} from './valueGroups';

/**
 * Events that are sent when a screen, a pop-in, a toaster or an advert appears, by `Screens` or route name.
 */
export const screenEvents = {
  ...multiProfileScreenEvents,
  // Sign-in and first access
  ...rows(
    { event: 'popin_page', page_category_1: 'authentification', page_type: 'authentification' },
    {
      AuthentVkModalErrorBadPortal: {
        event_name: '',
        page_name: '',
        page_type: '',
        page_field_1: '$marcheDestination$',
      },
      AutreClientJetonError: {
        event_name: 'popin-erreur-app-deja-personnalisee',
        page_name: 'confirmation-authentification',
      },
      VKAuthenticationStep: { event: 'screen', page_name: '$step$' },
      ForgottenIdPopin: { event_name: '', page_name: 'identifiant' },
      FirstAccess: { event: 'screen', page_name: 'accueil' },
    },
  ),
  // Home page before the sign-in, with the gauge
  ...rows(
    {
      event: 'toaster_page',
      page_category_1: 'page-jauge',
      page_category_2: 'solde-actuel',
      page_name: 'accueil',
      page_field_1: 'true',
    },
    {
      GaugeSoldeActuel: { event_name: 'swipe-solde-actuel-jauge' },
      GaugeParametrer: { event_name: 'swipe-parametrage-jauge' },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'page-jauge',
      page_name: 'accueil',
      page_type: 'autres',
      page_field_1: '$configurationPageJauge$',
    },
    { GaugeHomePage: {} },
  ),
  // Home
  ...rows(
    { event: 'screen', page_category_1: 'accueil', page_name: 'comptes' },
    {
      AccueilScreen: { page_type: 'homepage' },
      WidgetContextMenu: {
        event: 'toaster_page',
        event_name: '$widgetName$::menu-contextuel::accueil',
        page_type: '',
      },
      BioPopupActivation: {
        event: 'popin_page',
        event_name: 'popin-activation-$biometrie$',
        page_type: 'gestion-ecran',
      },
      Widget: {
        event: 'publisher_impression',
        event_name: '',
        pub_campaign: 'widgets::$nomWidget$',
        pub_creation: '',
        pub_variant: '',
        pub_format: 'widget',
        pub_emplacement: 'accueil::comptes',
        pub_emplacement_detail: '$position$',
      },
    },
  ),
  ...rows(
    {
      event: 'toaster_page',
      event_name: 'mes-comptes-bancaires::encours-carte',
      page_category_1: 'accueil',
      page_category_2: 'comptes',
      page_category_3: 'mes-comptes-bancaires',
      page_name: 'encours-carte',
      page_type: 'homepage',
    },
    { DeferredCardInProgress: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'accueil',
      page_category_2: 'gestion-widgets',
      page_name: 'accueil',
      page_type: 'autres',
    },
    { WidgetsConfigurationScreen: {} },
  ),
  // Home: tours
  ...rows(
    { event: 'popin_page', page_category_1: 'accueil', page_name: 'comptes', page_type: 'gestion-ecran' },
    {
      ApptourStartPopin: { event_name: 'onbaording::bienvenue' },
      ApptourStepPopin: { event_name: 'onboarding::$thematique$' },
    },
  ),
  // Accounts and operations
  ...rows(
    {
      event: 'screen',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_category_3: '',
      page_name: 'solde-actuel',
      page_type: 'gestion-ecran',
      page_field_1: '',
      page_field_2: '$nombreOperations$',
      page_field_3: '$nombreOperationsPointees$',
      page_field_4: '$presence_raccourcis$',
      page_field_5: '$devise$',
      product_category_1: 'banque',
      product_category_2: 'banque-au-quotidien',
      product_category_3: 'service-bancaire',
      product_name_trade: '',
      product_field_1: '$categorieCompte$',
      product_field_2: '$typeCompte$',
    },
    { CurrentOperationsSuccess: {} },
  ),
  ...rows(
    { event: 'screen', page_category_1: 'comptes', page_category_2: 'operations' },
    {
      FutureOperationsSuccess: {
        page_name: 'solde-a-venir',
        page_type: 'gestion-ecran',
        page_field_1: '$typeCompte$',
        page_field_2: '$nombreOperations$',
      },
      OperationDetailSuccess: {
        page_name: 'detail-operation',
        page_type: 'gestion-ecran',
        page_field_1: '$typeCompte$',
        page_field_2: '$operationPointee$',
      },
      OperationsListContextMenu: {
        event: 'toaster_page',
        event_name: 'menu-contextuel::accueil',
        page_name: '$page_name$',
        page_type: 'gestion-ecran',
      },
      SearchResultWithOperations: {
        page_name: 'resultat-recherche',
        page_type: 'gestion-ecran',
        page_field_1: '$nombreCaractere$',
      },
      SearchResultWithoutOperations: {
        page_name: 'resultat-recherche-aucun-resultat',
        page_type: 'gestion-ecran',
        page_field_1: '$nombreCaractere$',
      },
      OperationsDetailSuccessPointage: {
        event: 'toaster_page',
        event_name: 'disclaimer-vos-actions-ont-ete-prises-en-compte',
        page_name: 'solde-actuel',
        page_field_2: '$nombreOperations$',
        page_field_3: '$nombreOperationsPointees$',
        page_field_4: '$presence_raccourcis$',
        page_field_5: '$devise$',
        page_field_6: '$typeCas$',
        product_field_1: '$categorieCompte$',
        product_field_2: '$typeCompte$',
      },
      OperationsDetailErrorPointage: {
        event: 'toaster_page',
        event_name: 'pointage-operation-erreur',
        page_name: 'solde-actuel',
        page_field_2: '$nombreOperations$',
        page_field_3: '$nombreOperationsPointees$',
        page_field_4: '$presence_raccourcis$',
        page_field_5: '$devise$',
        page_field_6: '$typeCas$',
        product_field_1: '$categorieCompte$',
        product_field_2: '$typeCompte$',
      },
      PointageRecapError: {
        page_name: 'recapitulatif-operations-non-pointees',
        page_type: 'gestion-ecran',
        product_category_1: 'banque',
        product_category_2: 'banque-au-quotidien',
        product_category_3: 'service-bancaire',
      },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_category_3: 'detail-operation',
      page_type: 'gestion-ecran',
      page_field_1: '$typeCompte$',
    },
    {
      OperationCategorizedDetailSuccess: {
        page_name: 'confirmation-modification-categorisation',
        page_field_2: '$oldCategorie$',
        page_field_3: '$newCategorie$',
      },
      OperationCategoriesScreenSuccess: { page_name: 'choix-categorie' },
      OperationSubCategoriesScreenSuccess: { page_name: 'choix-sous-categorie' },
      OperationCategoriesScreenKO: {
        page_name: 'erreur-choix-categorie',
        page_error_code: '$page_error_code$',
        page_error_label: '$page_error_label$',
      },
      OperationSubCategoriesScreenKO: {
        page_name: 'erreur-choix-sous-categorie',
        page_error_code: '$page_error_code$',
        page_error_label: '$page_error_label$',
      },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'comptes',
      page_category_2: 'caracteristiques',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
    },
    {
      AccountCharacteristicsSuccess: {},
      ABMCharacteristics: {},
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'comptes',
      page_category_2: 'detail-comptes',
      page_name: '$page_name$',
      page_type: 'gestion-ecran',
    },
    { TousMesComptes: {} },
  ),
  // Transfers and beneficiaries
  ...rows(
    { event: 'screen', page_category_1: 'virements', page_name: 'accueil', page_type: 'gestion-ecran' },
    { TransfersHub: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'virement-unifie',
      page_type: 'gestion-ecran',
    },
    {
      SelectTransferSource: { page_name: 'choix-du-compte-emetteur' },
      SelectTransferDestination: { page_name: 'choix-du-compte-beneficiaire' },
      CreateTransferAmount: { page_name: 'choix-du-montant' },
      SelectTransferType: { page_name: 'choix-du-type-de-virement' },
      UpdateTransferType: { page_name: 'modification-du-type-de-virement' },
      CreatePermanentTransferPeriodicity: { page_name: 'choix-periodicite', page_field_1: 'permanent' },
      CreatePermanentTransferStartDate: { page_name: 'choix-date-debut', page_field_1: 'permanent' },
      CreatePermanentTransferEndDateOptions: { page_name: 'choix-date-fin', page_field_1: 'permanent' },
      ReasonOnCreation: { page_name: 'choix-du-motif', page_field_1: '$transferType$' },
      VupriError: {
        event: 'popin_page',
        event_name: 'erreur-$root$',
        page_name: '$root$',
        page_field_1: '$transferType$',
        page_field_2: '$periodicity$',
        page_field_3: '$optionEndDate$',
        page_field_4: '$amountCategory$',
        page_error_code: '$typeErreur$',
        page_error_label: '$errorCode$',
      },
      VupriDeferredDate: {
        event: 'popin_page',
        event_name: 'choix-de-la-date',
        page_name: 'choix-du-type-de-virement',
        page_field_1: 'differe',
      },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'virement-unifie',
      page_category_3: 'choix-date-fin',
      page_name: 'selection-manuelle',
      page_type: 'gestion-ecran',
      page_field_1: 'permanent',
    },
    { CreatePermanentTransferEndDate: {} },
  ),
  ...rows(
    {
      ...commonVopValues,
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'virement-unifie',
      page_type: 'gestion-ecran',
      page_field_2: '$periodicity$',
      page_field_3: '$optionEndDate$',
      page_field_4: '$amountCategory$',
    },
    {
      VupriRecapTransferCreation: { page_name: 'recapitulatif', page_field_1: '$transferType$' },
      VupriSuccessConfirmation: {
        page_name: 'confirmation-validation',
        page_field_1: 'virement-$transferType$',
      },
      OnShowPopinInformationVop: {
        event: 'popin_page',
        event_name: 'popin-alerte-verification-iban-$typeAlerte$',
        page_name: 'popin-alerte-verification-iban-$typeAlerte$',
        page_field_1: '$transferType$',
      },
    },
  ),
  ...rows(
    {
      event: 'popin_page',
      event_name: '$action$::erreur-confirmation',
      page_category_1: 'virements',
      page_category_2: 'suivi-virements',
      page_name: 'detail',
      page_type: 'gestion-ecran',
      page_error_code: '$typeErreur$',
      page_error_label: '$errorCode$',
    },
    { VupriErrorActionDetail: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_type: 'gestion-ecran',
    },
    {
      VupriEditBeneficiary: { page_name: 'modification-beneficiaire' },
      DeletionBeneficiaryModal: {
        event: 'popin_page',
        event_name: 'popin-suppression-beneficiaire',
        page_name: 'details-beneficiaire',
      },
      VupriBeneficiariesList: { page_name: 'liste-beneficiaires', page_field_1: '$numberOfBeneficiaries$' },
      BeneficiaryDetails: { page_name: 'details-beneficiaire', page_field_1: '$bank$' },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_category_3: 'modification-beneficiaire',
      page_name: 'confirmation',
      page_type: 'gestion-ecran',
      page_field_1: '$fieldUpdated$',
    },
    { UpdateBeneficiaryConfirmation: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_category_3: 'suppression-beneficiaire',
      page_name: 'confirmation',
      page_type: 'gestion-ecran',
    },
    { PopinBeneficiaryDeleted: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'suivi-virement',
      page_type: 'gestion-ecran',
    },
    {
      HubTransferTracking: { page_name: 'choix-type-virement' },
      UnifiedTransferTracking: { page_name: 'liste', page_field_1: '$present$' },
      SuccessOrderDetail: { page_name: 'detail', page_field_1: '$type$', page_field_2: '$status$' },
      DeletionFolderConfirmationModal: {
        event: 'toaster_page',
        event_name: 'arret',
        page_name: 'detail',
        page_field_1: '$type$',
        page_field_2: '$status$',
      },
      UpdateTransferReason: { page_name: 'modification-motif', page_field_1: 'permanent' },
      UpdatePermanentTransferStartDate: {
        page_name: 'modification-date-prochain-virement-permanent',
        page_field_1: 'permanent',
      },
      UpdatePermanentTransferEndDate: {
        page_name: 'modification-choix-date-fin-virement-permanent',
        page_field_1: 'permanent',
      },
      UpdatePermanentTransferEndDateOptions: {
        page_name: 'modification-date-fin-permanent',
        page_field_1: 'permanent',
      },
      UpdatePermanentTransferPeriodicity: { page_name: 'modification-rythme', page_field_1: 'permanent' },
      UpdateTransferAmount: { page_name: 'modification-montant', page_field_1: 'permanent' },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'suivi-virement',
      page_category_3: 'detail',
      page_type: 'gestion-ecran',
    },
    {
      SuccessStopOrder: {
        page_name: '$action$::confirmation',
        page_field_1: '$type$',
        page_field_2: '$status$',
      },
      VupriPermanentTransferSuccessfulModification: {
        page_name: 'modification::confirmation',
        page_field_1: 'permanent',
      },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_category_3: 'ajout-beneficiaire',
      page_type: 'gestion-ecran',
    },
    {
      VupriAddBeneficiaryBankDetails: { page_name: 'coordonnees-bancaires' },
      VupriAddBeneficiaryPersonalInfos: {
        page_name: 'informations-personnelles',
        page_field_1: '$typeBeneficiaire$',
      },
      VupriAddBeneficiaryRecap: {
        page_name: 'recapitulatif',
        page_field_1: '$typeBeneficiaire$',
        page_field_2: '$devise$',
        page_field_3: '$paysResidence$',
      },
      VupriAddBeneficiarySuccess: {
        page_name: 'confirmation',
        page_field_1: '$typeBeneficiaire$',
        page_field_2: '$devise$',
        page_field_3: '$paysResidence$',
      },
      OnShowPopinAbortAddingBenefFromBankDetails: {
        event: 'popin_page',
        event_name: 'popin-abandon-ajout-beneficiaire',
        page_name: 'coordonnees-bancaires',
        page_type: '',
      },
      OnShowPopinAbortAddingBenefFromInfoPerso: {
        event: 'popin_page',
        event_name: 'popin-abandon-ajout-beneficiaire',
        page_name: 'informations-personnelles',
        page_type: '',
        page_field_1: '$typeBeneficiaire$',
        page_field_2: '$devise$',
        page_field_3: '$paysResidence$',
      },
      OnShowPopinAbortAddingBenefFromRecap: {
        event: 'popin_page',
        event_name: 'popin-abandon-ajout-beneficiaire',
        page_name: 'recapitulatif',
        page_type: '',
        page_field_1: '$typeBeneficiaire$',
        page_field_2: '$devise$',
        page_field_3: '$paysResidence$',
      },
      VupriErrorAddingBenefTracking: {
        page_name: 'erreur-$action$',
        page_error_code: '$typeErreur$',
        page_error_label: '$errorCode$',
      },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'virement-pel',
      page_name: 'formulaire-saisie',
      page_type: 'gestion-ecran',
    },
    { PelTransfer: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'virements',
      page_category_2: 'suivi-virement-pel',
      page_type: 'gestion-ecran',
    },
    {
      PelTransferTracking: { page_name: 'liste' },
      PelTransferTrackingDetail: { page_name: 'detail' },
    },
  ),
  ...rows(
    {
      ...commonCeilingIncreaseValues,
      event: 'popin_page',
      event_name: 'atteinte-plafond-maximum-autorise',
      page_category_1: 'virements',
      page_category_2: 'virement-unifie',
      page_name: '$root$',
      page_type: 'gestion-ecran',
      page_field_1: '$transferType$',
      page_field_2: '$periodicity$',
      page_field_3: '$optionEndDate$',
      page_field_4: '$amountCategory$',
    },
    { OnShowPopinCeilingIncrease: {} },
  ),
  // Cards
  ...rows(
    {
      event: 'screen',
      page_category_1: 'cartes',
      page_category_2: '',
      page_category_3: '',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
      page_field_1: '$nbCartes$',
    },
    { AccueilCartes: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'cartes',
      page_category_2: 'detail-carte',
      page_category_3: '',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
      page_field_1: 'banque',
      page_field_2: 'banque-au-quotidien',
      page_field_3: 'carte-bancaire',
      page_field_4: '$typeCarte$',
    },
    {
      DetailsCarte: {},
      PopinInformationsOptionCarte: { event: 'popin_page', event_name: 'popin-informations-$option$' },
    },
  ),
  // Loans
  ...rows(
    {
      event: 'screen',
      page_category_1: 'emprunter',
      page_category_2: 'restitution-emprunt',
      page_name: 'detail-avance-patrimoniale',
      page_type: 'gestion-ecran',
    },
    { DetailAvancePatrimoniale: {} },
  ),
  // Vigilo, the approvals on a phone
  ...rows(
    { event: 'screen', page_category_1: 'vigilo', page_type: 'gestion-ecran' },
    {
      OobEntryActive: { page_name: 'accueil' },
      OobModalError: {
        event: 'popin_page',
        event_name: 'erreur-oob',
        page_name: 'erreur-popin-oob',
        page_error_code: 'oob',
        page_error_label: '$errorLabel$',
      },
    },
  ),
  ...rows(
    { event: 'screen', page_category_1: 'vigilo', page_category_2: 'activation', page_type: 'gestion-ecran' },
    {
      OobEntryInactive: { page_name: 'accueil' },
      OobEnrolement: { page_name: 'onboarding-$thematiqueTutoriel$', page_field_1: '$positionTutoriel$' },
      OobActivationStep: { page_name: '$page$' },
      OobActivationNonRecue: {
        event: 'popin_page',
        event_name: 'popin-confirmation-envoi-code',
        page_name: 'saisie-code-activation',
      },
      OobActivationSuccess: { page_name: 'confirmation' },
      OobActivationFailure: { page_name: 'erreur-confirmation' },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'vigilo',
      page_category_2: 'reglages',
      page_category_3: 'comment-ca-marche',
      page_name: 'tutoriel-$thematiqueTutoriel$',
      page_type: 'gestion-ecran',
      page_field_1: '$positionTutoriel$',
    },
    { OobTutorial: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'vigilo',
      page_category_2: 'validation-operation',
      page_type: 'gestion-ecran',
    },
    {
      OobTransactions: { page_name: 'liste-operations-a-valider', page_field_1: '$nbOperationsAValider$' },
      OobValidationTransaction: { page_name: 'recapitulatif', page_field_1: '$operation$' },
      OobSaisieCodeSecret: { page_name: 'saisie-code-secret', page_field_1: '$operationType$' },
      OobTransactionValidee: { page_name: 'confirmation-validation', page_field_1: '$operationType$' },
      OobTransactionRefusee: { page_name: 'refus' },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'vigilo',
      page_category_2: 'reglages',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
    },
    {
      OobSettings: {},
      OobDeactivationModal: { event: 'toaster_page', event_name: 'confirmation-desactivation-vigilo' },
    },
  ),
  // Others tab, bank details, settings and biometrics
  ...rows(
    { event: 'screen', page_category_1: 'autres', page_name: 'accueil', page_type: 'gestion-ecran' },
    { Autres: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'autres',
      page_category_2: 'parametres',
      page_name: 'compte-et-jauge',
      page_type: 'gestion-ecran',
      page_field_1: '$affichageJauge$',
      page_field_2: '$affichageSoldeCompte$',
      page_field_3: '$operationsEnTraitement$',
      page_field_4: '$dernieresOperations$',
    },
    { GaugeSettings: {} },
  ),
  ...rows(
    { event: 'screen', page_category_1: 'autres', page_category_2: 'rib', page_type: 'gestion-ecran' },
    {
      RIB: { page_name: 'detail' },
      AllRib: { page_name: 'liste', page_field_1: '$nbRIB$' },
      AllRibError: {
        page_name: 'liste',
        page_field_1: '0',
        page_error_code: 'erreur-technique',
        page_error_label: 'erreur-recuperation-liste-rib',
      },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'autres',
      page_category_2: 'code-secret',
      page_type: 'gestion-ecran',
    },
    {
      ChangeSecretCodeSuccess: { page_name: 'confirmation-nouveau-code' },
      ChangeSecretCode: { page_name: '$pageName$' },
      ChangeSecretCodeError: {
        event: 'popin_page',
        event_name: 'erreur-validation-nouveau-code',
        page_name: 'confirmation-nouveau-code',
        page_error_code: 'regle-de-gestion',
        page_error_label: '$labelError$',
      },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'autres',
      page_category_2: 'profil',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
    },
    { MyProfile: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'autres',
      page_category_2: 'biometrie',
      page_name: 'accueil',
      page_type: 'gestion_ecran',
    },
    {
      BioAccueil: { page_field_1: '$activationBiometrie$' },
      BioActivationVigilo: {
        event: 'popin_page',
        event_name: 'popin-activation-biometrie',
        page_type: 'gestion-ecran',
      },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'autres',
      page_category_2: 'biometrie',
      page_category_3: 'activation',
      page_type: 'gestion-ecran',
    },
    {
      BioActivationDemande: { page_name: 'recapitulatif' },
      BioActivationConfirmee: { page_name: 'confirmation' },
    },
  ),
  // Onboarding
  ...rows(
    { event: 'screen', page_category_1: 'onboarding', page_type: 'autres' },
    {
      TutorialPage1: { page_name: 'bienvenue' },
      TutorialPage2: { page_name: 'fonctionnalites' },
      TutorialPage4: { page_name: 'personnalisation' },
    },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'onboarding',
      page_category_2: '',
      page_category_3: '',
      page_name: 'notifications',
      page_type: 'autres',
    },
    { TutorialPage3: {} },
  ),
  ...rows(
    {
      event: 'screen',
      page_category_1: 'onboarding',
      page_category_2: '$vertical_tour_page$',
      page_name: '$thematiqueOnboarding$',
      page_type: 'autres',
    },
    { VerticalTourScreen: {} },
  ),
  // Help and urgency
  ...rows(
    {
      event: 'screen',
      page_category_1: 'aide-et-urgences',
      page_name: 'contacter-ma-banque',
      page_type: 'autres',
    },
    { ContactUs: {} },
  ),
  // Contacts
  ...rows(
    {
      event: 'screen',
      page_category_1: 'contacts',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
      page_field_1: '$pageField1$',
    },
    { ContactScreen: {} },
  ),
  // Toaster and partners' pages on any screen
  ...rows(
    {
      event: 'toaster_page',
      event_name: 'aide-et-urgences::accueil',
      page_category_1: '$page_category_1$',
      page_name: 'accueil',
      page_type: 'autres',
      env_is_private: 'false',
    },
    { HelpAndUrgency: {} },
  ),
  ...rows({ ...commonPartnerValues, event: 'screen' }, { WebViewTracking: {} }),
  // Wero
  ...rows(
    { ...commonWeroValues, event: 'screen' },
    {
      WeroHubScreen: { page_field_1: '$nbItems$' },
      WeroAppTour: { event: 'popin_page', event_name: '$eventName$', page_name: '$pageName$::$eventName$' },
      WeroContact: { page_field_1: '$nbItems$' },
      WeroAccount: {},
      WeroAmounts: { page_field_1: '$contact$', page_field_2: '$proxy$' },
      WeroMessages: {},
      WeroSummaries: { page_field_1: '$contact$', page_field_2: '$proxy$', page_field_3: '$montant$' },
      WeroSuccess: { page_field_1: '$contact$', page_field_2: '$proxy$', page_field_3: '$montant$' },
      WeroToaster: { event: 'toaster_page', event_name: '$eventName$', page_field_1: '$nbItems$' },
      WeroPopin: { event: 'popin_page', event_name: '$eventName$', page_name: '$pageName$::$eventName$' },
    },
  ),
  ...rows(
    {
      ...defaultWeroValues,
      event: 'popin_page',
      event_name: '$eventName$',
      page_name: '$pageName$::$eventName$',
    },
    { WeroHeaderPopin: {} },
  ),
  ...rows(
    { ...commonQRCodeWeroValues, event: 'screen' },
    {
      WeroScanQrCode: { page_field_1: '$nbItems$' },
      WeroQrCodeNotEnrolled: {},
      WeroQrCode: { page_field_4: '$pageField4$' },
      WeroQrCodeToaster: { event: 'toaster_page', event_name: '$eventName$', page_field_1: '$nbItems$' },
      WeroGenerateQrCode: { page_field_3: '$montant$' },
      WeroQrCodePopin: {
        event: 'popin_page',
        event_name: '$eventName$',
        page_name: '$pageName$::$eventName$',
        page_field_3: '$montant$',
      },
    },
  ),
  // Screens that belong to no section
  ...rows(
    { event: 'screen', page_name_concatenation: 'comptes-budget::virements::accueil_virements' },
    { TabVirements: {} },
  ),
  ...rows({ event: 'screen' }, { OobAccueil: {} }),
  ...rows({ event: 'screen' }, { OobValidationTransactionRetour: {} }),
  ...rows(
    {
      event: 'publisher_impression',
      pub_campaign: '$codeCampagne$',
      pub_emplacement: '$zone$',
      pub_emplacement_detail: '$codeCible$',
      pub_variant: '$variant$',
      pub_creation: '$creation$',
      pub_format: '$format$',
      pub_category: '$category$',
    },
    { ReviveAdImpression: {} },
  ),
  ...rows(
    {
      event: 'app_source',
      event_name: 'app::recuperation-source-trafic',
      src_medium: '$src_medium$',
      src_campaign: '$src_campaign$',
      src_platform: '$src_platform$',
      src_creation: '$src_creation$',
      src_variant: '$src_variant$',
      src_network: '$src_network$',
      src_term: '$src_term$',
      src_emailtype: '$src_emailtype$',
      src_send_date: '$src_send_date$',
      src_link: '$src_link$',
      src_recipient_id: '$src_recipient_id$',
      src_recipient_list: '$src_recipient_list$',
      src_format: '$src_format$',
      src_channel: '$src_channel$',
      src_general_placement: '$src_general_placement$',
      src_detail_placement: '$src_detail_placement$',
      src_support: '$src_support$',
      src_type: '$src_type$',
      src_identifier: '$src_identifier$',
      src_custom1: '$src_custom1$',
      src_custom2: '$src_custom2$',
      src_custom3: '$src_custom3$',
      page_field_1: '$page_field_1$',
      page_field_2: '$page_field_2$',
      page_field_3: '$page_field_3$',
      src_id_interaction: '$src_id_interaction$',
    },
    { DeeplinkXtor: {} },
  ),
  ...rows(
    {
      event: 'app_source',
      event_name: 'app::recuperation-source-trafic',
      page_error_code: '$page_error_code$',
      page_error_label: '$page_error_label$',
    },
    { DeeplinkXtorError: {} },
  ),
  ...rows(
    { event: 'app_source', event_name: 'app::recuperation-source-trafic', xtor: '$xtor$' },
    { DeepLinkLegacyXtor: {} },
  ),
};
