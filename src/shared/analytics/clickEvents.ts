import { multiProfileClickEvents } from './multiProfileEvents';
import { rows } from './rows';
import {
  commonCeilingIncreaseValues,
  commonPartnerValues,
  commonQRCodeWeroValues,
  commonVopValues,
  commonWeroValues,
  defaultWeroValues,
} from './valueGroups';

/** Events that are sent when a control is pressed, by the values of `Clicks`. */
export const clickEvents = {
  ...multiProfileClickEvents,
  // Home page before the sign-in, with the gauge
  ...rows(
    { event: 'navigation_click', page_category_1: 'page-jauge', page_name: 'accueil' },
    {
      GaugeDisplayBalance: { event_name: 'clic-sur-$displayAmount$', page_field_1: 'true' },
      GaugeMyBalance: { event_name: 'clic-sur-mon-solde', page_field_1: 'true' },
      GaugeProfileLabel: { event_name: 'clic-sur-identifiant', page_field_1: '$isGaugeConfigured$' },
      GaugeParameter: {
        event_name: 'clic-sur-parametrer-la-jauge',
        page_field_1: '$configurationPageJauge$',
      },
      GaugeParameterFromCarousel: {
        event: 'toaster_click',
        event_name: 'swipe-parametrage-jauge::clic-sur-parametrer-la-jauge',
        page_field_1: 'true',
        user_is_logged: 'false',
        env_is_private: 'false',
      },
      GaugeNotifications: {
        event_name: 'clic-sur-voir-mes-notifications',
        page_field_1: '$configurationPageJauge$',
      },
      GaugeChatBot: { event_name: 'clic-sur-chatbot', page_field_1: '$configurationPageJauge$' },
      GaugeKwiboBottomBanner: {
        event_name: 'input-kwibo::clic-sur-$cta$',
        page_field_1: '$configurationPageJauge$',
      },
      GaugeAccesCompte: {
        event_name: 'clic-sur-acceder-a-mes-comptes',
        page_field_1: '$configurationPageJauge$',
      },
    },
  ),
  // Help and urgency
  ...rows(
    { event: 'navigation_click', page_category_1: 'aide-et-urgences', page_name: 'contacter-ma-banque' },
    { ContactUs: { event_name: 'clic-sur-$titre$' } },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'aide-et-urgences', page_name: 'accueil' },
    {
      ModalAideEtUrgenceButton: {
        event: 'toaster_click',
        event_name: 'clic-sur-$labelButton$',
        env_is_private: 'false',
        user_is_logged: 'false',
      },
      HelpAndUrgencyLinkContestOrReclamation: { event_name: 'clic-sur-contester-ou-faire-une-reclamation' },
      HelpAndUrgencyLinkResiliationPrestation: { event_name: 'clic-sur-resilier-un-produit-ou-un-service' },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: '$screen$' },
    {
      HelpAndUrgency: {
        event_name: 'clic-sur-aide-et-urgences',
        page_name: 'accueil',
        page_field_1: '$configurationPageJauge$',
      },
    },
  ),
  // Onboarding
  ...rows(
    { event: 'navigation_click', page_category_1: 'onboarding', page_name: 'bienvenue', page_type: 'autres' },
    {
      OnboardingDecouvrir: { event_name: 'clic-sur-decouvrir' },
      OnboardingNext: { event_name: 'clic-sur-suivant' },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'onboarding', page_name: 'bienvenue' },
    { OnboardingDecouvrirAppPro: { event_name: 'clic-sur-decouvrir-app-pro' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'onboarding',
      page_name: 'personnalisation',
      page_type: 'autres',
    },
    { OnboardingTerminer: { event_name: 'clic-sur-terminer' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'onboarding',
      page_category_2: '$vertical_tour_page$',
      page_name: '$thematiqueOnboarding$',
      page_type: 'autres',
    },
    {
      VerticalTourPasser: { event_name: 'clic-sur-passer' },
      VerticalTourNext: { event_name: 'clic-sur-suivant' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'onboarding',
      page_category_2: '$vertical_tour_page$',
      page_category_3: '',
      page_name: '$thematiqueOnboarding$',
      page_type: 'autres',
    },
    {
      VerticalTourDiscover: { event_name: 'clic-sur-decouvrir' },
      VerticalTourEnd: { event_name: 'clic-sur-terminer' },
    },
  ),
  // Home: tours, assistant and widgets
  ...rows(
    { event: 'popin_click', page_category_1: 'accueil', page_name: 'comptes', page_type: 'gestion-ecran' },
    {
      ApptourStartPopinDecouvrir: { event_name: 'onboarding::bienvenue::clic-sur-decouvrir' },
      ApptourStartPopinClose: { event_name: 'onboarding::bienvenue::clic-sur-fermer' },
      ApptourStepPopinOnNext: { event_name: 'onboarding::$thematique$::clic-sur-suivant' },
      ApptourStepPopinOnClose: { event_name: 'onboarding::$thematique$::clic-sur-fermer' },
      ApptourStepPopinOnEnd: { event_name: 'onboarding::$thematique$::clic-sur-terminer' },
      KwiboOnboardingStepPopinOnNext: { event_name: 'popin-onboarding-kwibo::clic-sur-suivant' },
      KwiboOnboardingStepPopinOnEnd: { event_name: 'popin-onboarding-kwibo::clic-sur-terminer' },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'accueil', page_name: 'compte' },
    { HomePageKwiboBottomBanner: { event_name: 'input-kwibo::clic-sur-$cta$' } },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'accueil', page_name: 'comptes' },
    {
      AccessibilityLink: { event_name: 'clic-sur-declaration-accessibilite' },
      AddWidgetButton: { event_name: 'clic-sur-personnalisez-votre-accueil' },
      WidgetContextMenuManageBudget: {
        event_name: '$widgetName$::menu-contextuel::clic-sur-gestion-de-budget',
      },
    },
  ),
  ...rows(
    { event: 'menu_click', page_category_1: 'accueil', page_category_2: 'gestion-widgets', page_name: '' },
    {
      CloseWidgetsConfiguration: {
        event_name: '',
        page_field_5: '$widgetPosition5$',
        page_field_1: '$widgetPosition1$',
        page_field_2: '$widgetPosition2$',
        page_field_3: '$widgetPosition3$',
        page_field_4: '$widgetPosition4$',
      },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'accueil', page_name: 'comptes' },
    {
      AccueilAccesCompteCourant: { event_name: 'mes-comptes-bancaires::clic-sur-compte-bancaire' },
      AccueilLogout: { event: 'menu_click', event_name: 'header::clic-sur-deconnexion' },
      AccueilNotification: {
        event: 'notification_click',
        event_name: 'notifications::clic-sur-une-notification',
        page_field_1: '$position$',
      },
      AccueilAllNotifications: { event_name: 'notifications::clic-sur-voir-toutes-les-notifications' },
      HideAlertAndSampleNotification: {
        event: 'notification_click',
        event_name: 'notifications::clic-sur-fermeture',
        page_field_1: '$position$',
      },
      AccueilNavbarIconNotification: {
        event: 'menu_click',
        event_name: 'header::clic-sur-gestion-notifications',
      },
      AccueilNavbarIconAddWidget: { event: 'menu_click', event_name: 'header::clic-sur-ajouter-un-widget' },
      AccueilNavbarIconContact: { event: 'menu_click', event_name: 'header::clic-sur-contact' },
      DeferredCard: { event_name: 'mes-comptes-bancaires::clic-sur-carte-bancaire' },
      OperationsDetailCompteExterne: { event_name: 'widgets::comptes-externes::clic-sur-compte' },
      WidgetContextMenuButton: { event_name: '$widgetName$::clic-sur-menu-contextuel' },
      HideWidgetContextMenu: { event_name: 'clic-sur-suppression-widget-$widgetName$' },
      CloseWidgetContextMenu: { event_name: '$widgetName$::clic-sur-fermer-widget' },
      HandleWidgetContextMenu: { event_name: '$widgetName$::menu-contextuel::clic-sur-gerer-les-widgets' },
      HandleWeroFromWidget: { event_name: 'clic-sur-widget-wero-$widgetName$' },
      SetUpMyAccountsWidgetContextMenu: {
        event: 'toaster_click',
        event_name: '$widgetName$::menu-contextuel::clic-sur-parametrer-mes-comptes',
      },
      ManageWeroFromContextMenu: {
        event: 'toaster_click',
        event_name: '$widgetName$::menu-contextuel::clic-sur-parametrer-wero',
      },
      BioPopupActivationActiver: {
        event: 'popin_click',
        event_name: 'popin-activation-$biometrie$::clic-sur-activer',
      },
      DecouvrirEpargne: { event_name: 'widgets::$label$::clic-sur-decouvrir' },
      EpargneAccount: { event_name: 'widgets::epargner::clic-sur-compte' },
      InvestAccount: { event_name: 'widgets::investir::clic-sur-investissement' },
      PretsAccount: { event_name: 'widgets::emprunter::clic-sur-pret' },
      AddAccount: { event_name: 'widgets::comptes-externes::clic-sur-ajouter-un-compte' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'accueil',
      page_category_2: '',
      page_category_3: '',
      page_name: 'comptes',
    },
    {
      AccueilNavbarProduit: { event: 'menu_click', event_name: 'header::clic-sur-$produit$' },
      VoirTousMesComptes: { event_name: 'mes-comptes-bancaires::clic-sur-voir-tous-mes-comptes' },
      BioPopupActivationNotNow: {
        event: 'popin_click',
        event_name: 'popin-activation-$biometrie$::clic-sur-pas-maintenant',
      },
      BioPopupActivationDoNotAsk: {
        event: 'popin_click',
        event_name: 'popin-activation-$biometrie$::clic-sur-ne-plus-demander',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'accueil',
      page_category_2: 'comptes',
      page_category_3: 'mes-comptes-bancaires',
      page_name: 'encours-carte',
    },
    {
      ConsulterCompteFromDefferedCard: {
        event: 'toaster_click',
        event_name: 'clic-sur-rechercher-sur-mon-compte',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'accueil',
      page_category_2: 'gestion-widgets',
      page_name: 'accueil',
    },
    {
      DeleteWidgetItemButton: { event_name: 'clic-sur-suppression-widget-$libelleWidget$' },
      AddWidgetItemButton: { event_name: 'clic-sur-ajout-widget-$libelleWidget$' },
    },
  ),
  ...rows(
    {
      event: 'publisher_click',
      page_category_1: 'accueil',
      page_category_2: 'gestion-widgets',
      page_name: 'comptes',
    },
    {
      OpenWidget: {
        pub_campaign: 'widgets::$nomWidget$',
        pub_creation: '',
        pub_variant: '',
        pub_format: 'widget',
        pub_emplacement: 'accueil::comptes',
        pub_emplacement_detail: '$position$',
      },
    },
  ),
  // Accounts and operations
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_name: 'solde-actuel',
    },
    {
      OperationsDetailOperation: {
        event_name: 'clic-sur-operation',
        page_field_1: '$typeCompte$',
        page_field_2: '$nombreOperations$',
      },
      RechercheOperation: {
        event: 'menu_click',
        event_name: 'header::recherche',
        page_field_1: '$typePrestation$',
      },
      AnnulationRechercheOperation: {
        event: 'menu_click',
        event_name: 'header::clic-annuler-recherche',
        page_field_1: '$typePrestation$',
      },
      EffacerRechercheOperation: {
        event: 'menu_click',
        event_name: 'header::clic-effacer-recherche',
        page_field_1: '$typePrestation$',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_name: 'solde-actuel',
      page_field_2: '$nombreOperations$',
      page_field_3: '$nombreOperationsPointees$',
      page_field_4: '$presence_raccourcis$',
      page_field_5: '$devise$',
      page_field_6: '$typeCas$',
      product_field_1: '$categorieCompte$',
      product_field_2: '$typeCompte$',
    },
    {
      OperationsDetailTogglePointage: { event_name: 'clic-sur-$statutToggle$' },
      OperationsDetailPointage: { event_name: 'clic-sur-pointer-une-operation' },
      OperationsDetailValidatePointage: { event_name: 'clic-sur-valider-la-selection' },
      OperationsDetailEchecPointage: { event_name: 'operations-en-erreur-clic-sur-voir-la-liste' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_name: 'solde-actuel',
      page_type: 'gestion-ecran',
    },
    {
      AccountDetailShortCuts: {
        event_name: '$event_name$',
        page_field_1: '$typeCompte$',
        page_field_2: '$nombreOperations$',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_name: 'solde-a-venir',
    },
    {
      OperationAVenirDetailOperation: {
        event_name: 'clic-sur-prelevement-ou-virement-a-venir',
        page_field_1: '$typeCompte$',
        page_field_2: '$nombreOperations$',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_name: 'detail-operation',
      page_field_1: '$typeCompte$',
    },
    {
      OperationDetailAddTag: { event_name: 'clic-sur-add-tag' },
      OperationDetailModifyTag: { event_name: 'clic-sur-modifier-tag' },
      OneOperationDetailGoBack: { event_name: 'clic-sur-retour' },
      OperationCategoryToUpdate: { event_name: 'clic-sur-modification-categorie' },
      OperationSubCategoryToUpdate: { event_name: 'clic-sur-modification-sous-categorie' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_category_3: 'detail-operation',
      page_name: 'choix-categorie',
      page_field_1: '$typeCompte$',
    },
    {
      OperationCategoryGoBack: { event_name: 'clic-sur-retour' },
      OperationCategorySelect: { event_name: 'clic-sur-$category$' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_category_3: 'detail-operation',
      page_name: 'choix-sous-categorie',
      page_field_1: '$typeCompte$',
    },
    {
      OperationSubCategoryGoBack: { event_name: 'clic-sur-retour' },
      OperationSubCategorySelect: { event_name: 'clic-sur-$subCategory$' },
      SimilarOperationRecategorizedModal: { event_name: 'clic-sur-$libelleCta$' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_category_3: 'detail-operation',
      page_name: 'erreur-choix-categorie',
      page_field_1: '$typeCompte$',
    },
    { OperationCategoryKOTryAgain: { event_name: 'clic-sur-reessayer' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_category_3: 'detail-operation',
      page_name: 'erreur-sous-choix-categorie',
      page_field_1: '$typeCompte$',
    },
    { OperationSubCategoryKOTryAgain: { event_name: 'clic-sur-reessayer' } },
  ),
  ...rows(
    {
      event: 'menu_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_name: '$pageName$',
      page_field_1: '$typeCompte$',
    },
    { OperationsListContextMenuBurger: { event_name: 'header::menu-contextuel' } },
  ),
  ...rows(
    {
      event: 'toaster_click',
      page_category_1: 'comptes',
      page_category_2: 'operations',
      page_name: '$page_name$',
      page_type: 'gestion-ecran',
    },
    { OperationsListContextMenuButton: { event_name: 'menu-contextuel::accueil::clic-sur-$item$' } },
  ),
  ...rows(
    {
      event: 'menu_click',
      page_category_1: 'comptes',
      page_category_2: 'detail-comptes',
      page_name: '$page_name$',
    },
    { ParametrerMesComptes: { event_name: 'header::parametrer-mes-comptes' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'comptes',
      page_category_2: 'detail-comptes',
      page_name: 'comptes-externes',
    },
    {
      ReauthentificationWebscraping: { event_name: 'clic-sur-me-reauthentifier-erreur-webscraping' },
      ReauthentificationDsp2: { event_name: 'clic-sur-me-reauthentifier-erreur-dsp2' },
      AddABankDepuisTousMesComptes: { event_name: 'clic-sur-ajouter-une-banque' },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'comptes', page_name: 'comptes' },
    {
      AddABankDepuisWidget: {
        event_name: 'widgets::comptes-externes::menu-contextuel::clic-sur-ajouter-une-banque',
      },
    },
  ),
  // Cards
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'cartes',
      page_category_2: '',
      page_category_3: '',
      page_name: 'accueil',
    },
    {
      PersonnaliserCarte: { event_name: 'clic-sur-personnaliser-ma-carte' },
      DecouvrirCartesBancaires: { event_name: 'clic-decouvrir-les-cartes' },
      DetailCarte: { event_name: 'clic-sur-carte' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'cartes',
      page_category_2: 'detail-carte',
      page_category_3: '',
      page_name: 'accueil',
      page_field_1: 'banque',
      page_field_2: 'banque-au-quotidien',
      page_field_3: 'carte-bancaire',
      page_field_4: '$typeCarte$',
    },
    {
      Compte: { event_name: 'clic-sur-consultation-compte' },
      ChoisirNouveauVisuel: { event_name: 'clic-sur-choisir-visuel-personnalise' },
      VerrouillerCarte: { event_name: 'clic-sur-verrouiller-carte' },
      DeverrouillerCarte: { event_name: 'clic-sur-deverrouiller-carte' },
      FaireOpposition: { event_name: 'clic-sur-opposition' },
      AugmenterPlafondDePaiementMensuel: { event_name: 'clic-sur-augmenter-plafond-paiement' },
      ModifierPlafondDeRetrait: { event_name: 'clic-sur-modifier-plafond-retrait' },
      ConsulterMonCodeSecret: { event_name: 'clic-sur-consulter-mon-code-secret' },
      ConsulterMonCode: { event_name: 'clic-sur-consulter-mon-code-secret' },
      ParametrerMaCarte: { event_name: 'clic-sur-parametrer-ma-carte' },
      DeclarerVoyageEtranger: { event_name: 'clic-sur-declarer-un-voyage-a-l-etranger' },
      LienUtileCarteGuideAssurance: { event_name: 'clic-sur-guide-assurances-et-assistance' },
      LienUtileContestationCarteEnLigne: { event_name: 'clic_lien_utile_contestation_carte_en_ligne' },
      LienUtileConditionsGenerales: { event_name: 'clic-sur-conditions-generales-carte' },
      LienUtileKitReclamation: { event_name: 'clic_lien_utile_kit_reclamation' },
      ChangerMaCarte: { event_name: 'clic-sur-gerer-ma-carte' },
      SouscrireUneOption: { event_name: 'clic-sur-souscrire-une-option' },
      SouscrireUneOptionCryptoDynamique: {
        event_name: 'drawer-ajouter-une-option::clic-sur-option-crypto-dynamique',
      },
      SouscrireUneOptionInternationale: {
        event_name: 'drawer-ajouter-une-option::clic-sur-option-option-internationale',
      },
      SouscrireUneOptionCollection: { event_name: 'drawer-ajouter-une-option::clic-sur-option-collection' },
      SouscrireUneOptionTouteOptions: {
        event_name: 'drawer-ajouter-une-option::clic-sur-voir-toutes-les-options',
      },
    },
  ),
  ...rows(
    {
      event: 'toaster_click',
      page_category_1: 'cartes',
      page_category_2: 'detail-carte',
      page_category_3: '',
      page_name: 'accueil::options-et-preferences',
      page_field_1: 'banque',
      page_field_2: 'banque-au-quotidien',
      page_field_3: 'carte-bancaire',
      page_field_4: '$typeCarte$',
    },
    {
      EnSavoirPlusOptionCredit: { event_name: 'clic-sur-option-credit' },
      DecouvrirOptionECarte: { event_name: 'clic-sur-option-e-cb' },
    },
  ),
  // Transfers
  ...rows(
    { event: 'navigation_click', page_category_1: 'virements', page_name: 'accueil' },
    { TransferHubLinkPress: { event_name: 'clic-sur-$click_name_concatenation$' } },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'virements', page_category_2: 'virement-unifie' },
    {
      ChangeTransferCurrency: {
        event_name: 'clic-sur-effectuer-dans-une-autre-devise',
        page_name: 'choix-du-montant',
      },
      TransferType: { event_name: 'clic-sur-$transferType$', page_name: 'choix-du-type-virement' },
      VupriWeroBlocViPonButton: {
        event_name: 'clic-sur-envoyer-de-l-argent-via-wero',
        page_name: 'choix-du-compte-beneficiaire',
      },
      VupriReasonSelect: {
        event_name: 'clic-sur-motif-$reasonFromList$',
        page_name: 'choix-du-motif',
        page_field_1: '$transferType$',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'virement-unifie',
      page_field_1: 'permanent',
    },
    {
      VupriPermanentTransferSelectPeriodicity: {
        event_name: 'clic-sur-$periodicity$',
        page_name: 'choix-periodicite',
      },
      VupriPermanentTransferStartDateOpenCalendar: {
        event_name: 'clic-sur-calendrier',
        page_name: 'choix-date-debut',
      },
      VupriPermanentTransferSelectFinalOption: {
        event_name: 'clic-sur-$optionType$',
        page_name: 'choix-date-fin',
      },
      VupriPermanentTransferEndDateOpenCalendar: {
        event_name: 'clic-sur-calendrier',
        page_category_3: 'choix-date-fin',
        page_name: 'selection-manuelle',
      },
    },
  ),
  ...rows(
    {
      ...commonVopValues,
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'virement-unifie',
      page_type: 'gestion-ecran',
      page_field_1: '$transferType$',
      page_field_2: '$periodicity$',
      page_field_3: '$optionEndDate$',
      page_field_4: '$amountCategory$',
    },
    {
      VupriActionOnRecap: { event_name: 'clic-sur-$action$', page_name: 'recapitulatif' },
      VupriActionVopOnRecap: { event_name: '$typeAlerte$::clic-sur-$action$', page_name: 'recapitulatif' },
      VupriActionVopOnPopin: {
        event_name: 'clic-sur-$action$',
        page_name: 'recapitulatif::popin-alerte-verification-iban-$typeAlerte$',
      },
      VupriSuccessConfirmationAction: {
        event_name: 'clic-sur-$action$',
        page_name: 'confirmation-validation',
        page_field_1: 'virement-$transferType$',
      },
    },
  ),
  ...rows(
    {
      ...commonCeilingIncreaseValues,
      event: 'popin_click',
      page_category_1: 'virements',
      page_category_2: 'virement-unifie',
      page_type: 'gestion-ecran',
      page_field_1: '$transferType$',
      page_field_2: '$periodicity$',
      page_field_3: '$optionEndDate$',
      page_field_4: '$amountCategory$',
    },
    {
      ClickCeilingIncreasePopin: {
        event_name: 'atteinte-plafond-maximum-autorise::clic-sur-$label$',
        page_name: '$root$',
      },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'virements', page_category_2: 'suivi-virement' },
    {
      ActionOnDetailTransfer: {
        event_name: 'clic-sur-$action$',
        page_name: 'detail',
        page_field_1: '$type$',
        page_field_2: '$status$',
      },
      ConfirmCancelTransfer: {
        event: 'toaster_click',
        event_name: 'arret::clic-sur-arreter',
        page_name: 'detail',
      },
      VupriSuiviVirementButton: { event_name: 'clic-sur-$item$', page_name: 'choix-type-virement' },
    },
  ),
  // Beneficiaries
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_name: 'liste-beneficiaires',
    },
    {
      ClickBeneficiary: { event_name: 'clic-sur-beneficiaire' },
      ClickAddBeneficiary: { event_name: 'clic-sur-ajouter-beneficiaire' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_name: 'modification-beneficiaires',
    },
    { ActionEditBeneficiary: { event_name: 'clic-sur-$action$' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_name: 'details-beneficiaire',
    },
    {
      ActionModalDeleteBenef: {
        event: 'popin_click',
        event_name: 'popin-suppression-beneficiaire::clic-sur-$action$',
      },
      DetailBeneficiary: { event_name: 'clic-sur-$action$' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_category_3: 'ajout-beneficiaire',
      page_name: 'recapitulatif',
      page_field_1: '$typeBeneficiaire$',
    },
    {
      EditBankDataFromRecap: { event_name: 'clic-sur-modifier-coordonnees-bancaires' },
      EditPersonalsInfoFromRecap: { event_name: 'clic-sur-modifier-informations-personnelles' },
      AddingBenef: { event_name: 'clic-sur-ajouter-le-beneficiaire' },
      MakeTransferAfterAddingBenef: { event_name: 'clic-sur-faire-un-virement' },
      ReturnToListBenef: { event_name: 'clic-sur-retourner-a-la-liste' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_category_3: 'ajout-beneficiaire',
      page_name: 'recapitulatif',
      page_field_1: '$typeBeneficiaire$',
      page_field_2: '$devise$',
      page_field_3: '$paysResidence$',
    },
    {
      ConfirmAbortAddingBenefFromRecap: { event: 'popin_click', event_name: '' },
      ClickAbortAddingBenefFromRecap: { event_name: 'clic-sur-abandonner' },
      CancelAbortAddingBenefFromRecap: {
        event: 'popin_click',
        event_name: 'popin-abandon-ajout-beneficiaire:clic-sur-annuler',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_category_3: 'ajout-beneficiaire',
      page_name: 'informations-personnelles',
      page_field_1: '$typeBeneficiaire$',
      page_field_2: '$devise$',
      page_field_3: '$paysResidence$',
    },
    {
      ConfirmAbortAddingBenefFromInfoPerso: {
        event: 'popin_click',
        event_name: 'popin-abandon-ajout-beneficiaire:clic-sur-abandonner',
      },
      ClickAbortAddingBenefFromInfoPerso: { event_name: 'clic-sur-abandonner' },
      CancelAbortAddingBenefFromInfoPerso: {
        event: 'popin_click',
        event_name: 'popin-abandon-ajout-beneficiaire:clic-sur-annuler',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'beneficiaires',
      page_category_3: 'ajout-beneficiaire',
      page_name: 'coordonnees-bancaires',
    },
    {
      ConfirmAbortAddingBenefFromBankData: {
        event: 'popin_click',
        event_name: 'popin-abandon-ajout-beneficiaire:clic-sur-abandonner',
      },
      ClickAbortAddingBenefFromBankData: { event_name: 'clic-sur-abandonner' },
      CancelAbortAddingBenefFromBankData: {
        event: 'popin_click',
        event_name: 'popin-abandon-ajout-beneficiaire:clic-sur-annuler',
      },
    },
  ),
  // Housing savings
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'virement-pel',
      page_name: 'saisie',
      page_type: 'gestion-ecran',
    },
    { PelTransferValidate: { event_name: 'clic-sur-valider' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'virements',
      page_category_2: 'virement-pel',
      page_name: 'confirmation',
      page_type: 'gestion-ecran',
    },
    {
      PelNewTransfer: { event_name: 'clic-sur-nouveau-virement' },
      PelTransferTracking: { event_name: 'clic-sur-suivi-virement' },
      PelGoHome: { event_name: 'clic-sur-retour-accueil' },
    },
  ),
  ...rows(
    {
      event: 'toaster_click',
      page_category_1: 'virements',
      page_category_2: 'suivi-virement-pel',
      page_name: 'detail',
      page_type: 'gestion-ecran',
    },
    { PelTransferTrackingDetailCanceled: { event_name: 'clic-sur-annuler' } },
  ),
  // Wero
  ...rows(
    { ...commonWeroValues, event: 'navigation_click', event_name: '$eventName$' },
    {
      ClickWeroHub: { page_field_1: '$nbItems$' },
      ClickWeroAppTour: { event: 'popin_click', page_name: '$pageName$::$eventName$' },
      ClickWeroContact: { page_field_1: '$nbItems$' },
      ClickWeroAccount: {},
      ClickWeroAmount: { page_field_1: '$contact$', page_field_2: '$proxy$' },
      ClickWeroSummary: { page_field_1: '$contact$', page_field_2: '$proxy$', page_field_3: '$montant$' },
      CLickWeroSuccess: { page_field_1: '$contact$', page_field_2: '$proxy$', page_field_3: '$montant$' },
      ClickWeroPopin: { event: 'popin_click', page_name: '$pageName$::$eventName$' },
      ClickWeroToaster: { event: 'toaster_click', page_field_1: '$nbItems$' },
    },
  ),
  ...rows(
    { ...defaultWeroValues, event: 'navigation_click', event_name: '$eventName$' },
    {
      ClickWeroHeader: { page_name: '$pageName$' },
      ClickWeroPopinHeader: { event: 'popin_click', page_name: '$pageName$::$eventName$' },
      ClickWeroMessage: {
        page_category_2: '$pageCategory2$',
        page_category_3: '$pageCategory3$',
        page_name: '$pageName$',
      },
      ClickWeroAjoutMessage: {
        page_category_2: '$pageCategory2$',
        page_category_3: '$pageCategory3$',
        page_name: '$pageName$',
        page_field_1: '$nbCarTitre$',
        page_field_2: '$nbEmojiTitre$',
        page_field_3: '$nbCarMessage$',
        page_field_4: '$nbEmojiMessage$',
      },
    },
  ),
  ...rows(
    { ...commonQRCodeWeroValues, event: 'navigation_click', event_name: '$eventName$' },
    {
      ClickWeroQrCodeNotEnrolled: {},
      ClickWeroScanQrCode: { page_field_1: '$nbItems$' },
      ClickWeroQrCode: { page_field_4: '$pageField4$' },
      ClickWeroQrCodeToaster: { event: 'toaster_click', page_field_1: '$nbItems$' },
      ClickWeroGenerateQrCode: {
        event: 'popin_click',
        page_name: '$pageName$::$eventName$',
        page_field_3: '$montant$',
      },
      ClickWeroGenerateQrCodeSuccess: { page_field_3: '$montant$' },
    },
  ),
  // Vigilo, the approvals on a phone
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
    },
    { OobChoixAction: { event_name: 'clic-sur-$action$' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'activation',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
    },
    { OobAccueilActiver: { event_name: 'clic-sur-activer' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'validation-operation',
      page_name: 'liste-operations-a-valider',
      page_type: 'gestion-ecran',
    },
    {
      OobTransactionSelect: { event_name: 'clic-sur-operation' },
      OobTransactionsRefresh: { event_name: 'clic-sur-rafraichir' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'validation-operation',
      page_name: 'recapitulatif',
      page_type: 'gestion-type',
    },
    {
      OobValiderTransaction: { event_name: 'clic-sur-accepter' },
      OobRefuserTransaction: { event_name: 'clic-sur-refuser', page_field_1: '$operation$' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'validation-operation',
      page_name: 'confirmation',
      page_type: 'gestion-ecran',
    },
    { OobNotifyFraud: { event_name: 'clic-sur-signaler-la-transaction' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'validation-operation',
      page_name: 'saisie-code-secret',
      page_type: 'gestion-ecran',
      page_field_1: '$operationType$',
    },
    {
      OobValiderCodeSecret: { event_name: 'clic-sur-valider' },
      OobAnnulerCodeSecret: { event_name: 'clic-sur-croix' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'validation-operation',
      page_name: 'validation-operation',
    },
    { OobValidationTransactionBack: { event_name: 'clic-sur-retour' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'validation-operation',
      page_name: 'confirmation-validation',
      page_type: 'gestion-ecran',
    },
    { OobTransactionValideeRetour: { event_name: 'clic-sur-continuer', page_field_1: '$operationType$' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'validation',
      page_name: 'refus',
      page_type: 'gestion-ecran',
    },
    { OobTransactionRefuseeRetour: { event_name: 'clic-sur-retour-aux-operations' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'reglages',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
    },
    {
      OobSettingsUpdate: { event_name: 'clic-sur-mettre-a-jour' },
      OobDeactivatePass: { event_name: 'clic-sur-desactiver-le-vigilo' },
      OobSettingsTutorial: { event_name: 'clic-sur-comment-ca-marche' },
      OobDeactivationModalCTA: {
        event: 'toaster_click',
        event_name: 'confirmation-desactivation-vigilo::clic-sur-$libelleCTA$',
      },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'vigilo',
      page_category_2: 'activation',
      page_type: 'gestion-ecran',
    },
    {
      OobTutorialCTA: {
        event_name: 'clic-sur-$libelleItem$',
        page_name: 'onboarding-$thematiqueTutoriel$',
        page_field_1: '$positionTutoriel$',
      },
      OobActivationCTA: { event_name: 'clic-sur-$libelleItem$', page_name: '$pageName$' },
      OobActivationModalCTA: {
        event: 'popin_click',
        event_name: 'popin-confirmation-envoi-code::clic-sur-$libelleItem$',
        page_name: 'saisie-code-activation',
      },
      OobEndEnrollment: { event_name: 'clic-sur-continuer', page_name: 'confirmation' },
    },
  ),
  // Others tab, bank details, settings and biometrics
  ...rows(
    { event: 'navigation_click', page_category_1: 'autres', page_name: 'accueil' },
    {
      OthersAccordionSection: { event: '$wrapperStatut$', event_name: '$section$::wrapper-$statut$' },
      OthersLinkPress: { event_name: '$section$::clic-sur-$libelleItem$' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'autres',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
    },
    {
      OtherLinkContestOrReclamation: {
        event_name: 'mes-produits-et-services::clic-sur-contester-ou-faire-une-reclamation',
      },
      OtherLinkResiliationPrestation: {
        event_name: 'mes-produits-et-services::clic-sur-resilier-un-produit-ou-un-service',
      },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'autres', page_category_2: 'profil', page_name: 'accueil' },
    { MyProfileHub: { event_name: 'clic-sur-$libelleEntree$' } },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'autres', page_category_2: 'rib', page_name: 'detail' },
    {
      CopyRIB: { event_name: 'clic-sur-copier-$labelCopyBoard$' },
      ShareRIB: { event_name: 'clic-sur-partager-rib' },
      DownloadRIB: { event_name: 'clic-sur-telecharger-rib' },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'autres', page_category_2: 'rib', page_name: 'liste' },
    { DisplayRib: { event_name: 'clic-sur-un-rib' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'autres',
      page_category_2: 'parametres',
      page_name: 'compte-et-jauges',
    },
    {
      ParametrerJaugeValider: {
        event_name: 'clic-sur-enregistrer-les-modifications',
        page_field_1: '$champsActives$',
      },
    },
  ),
  ...rows(
    {
      event: 'popin_click',
      page_category_1: 'autres',
      page_category_2: 'biometrie',
      page_name: 'accueil',
      page_type: 'gestion-ecran',
    },
    {
      BioActivateVigilo: { event_name: 'popin-activation-biometrie::clic-sur-activer' },
      BioCloseVigilo: { event_name: 'popin-activation-biometrie::clic-sur-fermer' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'autres',
      page_category_2: 'biometrie',
      page_category_3: 'activation',
      page_name: 'recapitulatif',
      page_type: 'gestion-ecran',
    },
    {
      BioActivationAccepter: { event_name: 'clic-sur-accepter' },
      BioActivationRefuser: { event_name: 'clic-sur-refuser' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'autres',
      page_category_2: 'biometrie',
      page_category_3: 'activation',
      page_name: 'confirmation',
      page_type: 'gestion-ecran',
    },
    { BioActivationConfirmeeBack: { event_name: 'clic-sur-retour-accueil' } },
  ),
  // Sign-in and first access
  ...rows(
    { event: 'navigation_click', page_category_1: 'authentification', page_name: 'identifiant' },
    {
      LoginControlStep1: { event_name: 'clic-sur-suivant' },
      ForgottenIdPopin: { event_name: 'clic-sur-identifiant-oublie' },
      PopinIdentifiantValidate: { event: 'popin_click', event_name: 'clic-sur-j-ai-compris' },
    },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'authentification', page_name: 'code-secret' },
    { LoginForgetPassword: { event_name: 'clic-sur-code-secret-oublie' } },
  ),
  ...rows(
    { event: 'navigation_click', page_category_1: 'authentification', page_name: 'accueil' },
    {
      GoToAccounts: { event_name: 'clic-sur-acceder-a-mes-comptes' },
      OpenAnAccount: { event_name: 'clic-sur-ouvrir-un-compte' },
      AlreadyInitARequest: { event_name: 'clic-sur-j-ai-deja-initie-une-demande' },
    },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'authentification',
      page_name: 'confirmation-authentification',
    },
    {
      AuthentificationStatus: {
        event: 'authentication_$status$',
        event_name: 'authentification::$modeAuthentification$::$type$',
        page_type: '',
        page_error_code: '$pageErrorCode$',
        page_error_label: '$pageErrorLabel$',
        page_field_1: '$optinNotifications$',
      },
      AuthentVkModalErrorLink: { event: 'popin_click', event_name: '' },
      AuthentVkModalErrorBadPortal: {
        event: 'popin_click',
        event_name: '',
        page_field_1: '$marcheDestination$',
      },
      LinkToWebSite: {
        event: 'popin_click',
        event_name: 'popin-erreur-app-deja-personnalisee::clic-sur-lien-site',
        page_type: 'authentification',
      },
    },
  ),
  // Other screens
  ...rows(
    { event: 'navigation_click', page_category_1: 'contacts', page_name: 'accueil' },
    { ContactLinkPress: { event_name: 'clic-sur-$label$', page_field_1: '$pageField1$' } },
  ),
  ...rows(
    {
      event: 'navigation_click',
      page_category_1: 'emprunter',
      page_category_2: 'restitution-emprunt',
      page_name: 'detail-avance-patrimoniale',
      page_type: 'gestion-ecran',
    },
    { DetailAvancePatrimonialeCTA: { event_name: 'clic-sur-$libelleCTA$' } },
  ),
  ...rows(
    { event: 'menu_click', page_category_1: '$route$', page_name: '$route$' },
    { Menu: { event_name: 'menu::clic-sur-$libelleMenu$', feature_1_enabled: '$feature_1_enabled$' } },
  ),
  ...rows(
    {
      event: 'publisher_click',
      pub_campaign: '$codeCampagne$',
      pub_emplacement: '$zone$',
      pub_emplacement_detail: '$codeCible$',
      pub_variant: '$variant$',
      pub_creation: '$creation$',
      pub_format: '$format$',
      pub_category: '$category$',
    },
    {
      ReviveOpenAd: {},
      ReviveHideAd: { event_name: 'revive::clic-croix-fermeture' },
    },
  ),
  ...rows({ ...commonPartnerValues, event: 'navigation_click' }, { WebViewTracking: {} }),
};
