/*
 * Builds the stack behind the Others tab: a hub, then a long list of account, profile, savings,
 * legal and test pages under the red header. Nearly all rows come from small builders: sitePage
 * and publicPage take a page key, webPage a function that gives the address, and pending stands in
 * for a feature that has no screen yet. Messaging and documents reuse rows defined elsewhere, so
 * they stay the same in each stack that shows them.
 */
import { ENV, ReactNavigationHelper } from '@zq/core';
import { messagingRow } from './ContactNavigator';
import { documentsRow } from './documentsRow';
import { getHeaderNavigationOptions } from './header';
import { notificationsHelp } from './notificationsMenu';
import { CmpRoutes, OobRoutes } from './packageRoutes';
import { Routes } from './routes';
import { group, makeStack, pending, redHeader, type ScreenContext, type StackRow } from './stackScreens';
import { callersPage, publicPage, sitePage, webPage, WebViewScreen } from './webPages';

/** Who was sent here from outside this stack goes home instead of back. */
const secretCodeHeader = ({ navigation, route }: ScreenContext) =>
  getHeaderNavigationOptions({
    // The choice is made at the press, not when the header is built. With isFromNative set, the
    // customer lands on Accueil inside the main section; without it, or without any params, the
    // helper goes back one step.
    onBackPress: () =>
      route.params?.isFromNative
        ? navigation.navigate(Routes.MainAppSection, { screen: Routes.Accueil })
        : ReactNavigationHelper.back(),
  });

/**
 * The hub stands before the group, so it gets no red header from it. The page key need not
 * resemble the route: Epargner and Investir are two routes with their own titles and the same key
 * 'epargner', while EspacePrets uses 'espacesThematiques'. Take care to change the key when a row
 * is copied. The address of MyVelbrio is wrapped in a function, so ENV is read when the page asks
 * for it and not while this module loads.
 */
export const othersRows: StackRow[] = [
  pending(Routes.OthersHub, 'Autres'),
  ...group(redHeader, [
    sitePage(Routes.Aide, 'Aide', 'aide'),
    publicPage(Routes.About, 'À propos', 'about'),
    publicPage(Routes.LegalNotice, 'Mentions légales', 'mentionsLegales'),
    pending(Routes.AllRib, 'RIB'),
    sitePage(Routes.Prelevements, 'Mes prélèvements', 'prelevements'),
    sitePage(Routes.Creanciers, 'Créanciers', 'creanciers'),
    documentsRow,
    sitePage(Routes.MesDemandes, 'Mes demandes', 'mesDemandes'),
    messagingRow,
    sitePage(Routes.Appointment, 'Mes rendez-vous', 'appointment'),
    sitePage(Routes.BudgetManagement, 'Gestion de budget', 'budgetManagement'),
    webPage(Routes.MyVelbrio, 'Mon Velbrio', () => ENV.urlVelbrio),
    sitePage(Routes.MyCarbonFootprint, 'Mon Empreinte Carbone', 'myCarbonFootprint'),
    sitePage(Routes.Avantages, 'Mes parrainages', 'avantages'),
    sitePage(Routes.Epargner, 'Épargner', 'epargner'),
    sitePage(Routes.Investir, 'Investir', 'epargner'),
    sitePage(Routes.Assurance, 'Assurer', 'assurance'),
    sitePage(Routes.EspacePrets, 'Emprunter', 'espacesThematiques'),
    sitePage(Routes.Bourse, 'Bourse', 'infoBourse'),
    sitePage(Routes.Jovix, 'JOVIX', 'jovix'),
    sitePage(Routes.LivretA, 'Livret A', 'livretA'),
    sitePage(Routes.PersonalizeCard, 'Personnaliser ma carte', 'personalizeCard'),
    pending(Routes.MyProfile, 'Mon Profil'),
    sitePage(Routes.DonneesPersonnelles, 'Gérer vos données personnelles', 'gestionDonneesPersonnelles'),
    sitePage(Routes.ProfilSituation, 'Ma situation', 'profilSituation'),
    sitePage(Routes.ProfilCoordonnees, 'Mes coordonnées', 'profilCoordonnees'),
    sitePage(Routes.ResidenceFiscale, 'Ma résidence fiscale', 'residenceFiscale'),
    pending(Routes.ContactUs, 'Contacter ma banque'),
    sitePage(Routes.TelephoneSecuNonDeclare, 'Votre numéro de téléphone', 'telephoneSecuNonDeclare'),
    pending(Routes.ChangeSecretCode, 'Mon code secret', secretCodeHeader),
    pending(Routes.ChangeSecretCodeSuccess, 'Mon code secret', secretCodeHeader),
    pending(Routes.GaugeSettings, 'Compte favori et jauge'),
    sitePage(Routes.AccountSettings, 'Paramétrer mes comptes', 'accountSettings'),
    sitePage(Routes.NotificationsSettings, 'Mes notifications', 'alertesParametrage', {
      contextMenu: { rubriques: [notificationsHelp] },
    }),
    pending(CmpRoutes.PARAMETERS, 'Paramétrer mes cookies'),
    pending(Routes.AppLinkTester, 'AppLink'),
    pending(Routes.Test, 'Test'),
    sitePage(Routes.WebViewTester, 'Ma page de test', 'webViewTester'),
    pending(Routes.BridgeTester, 'Bridges'),
    pending(Routes.ContextualHelpTester),
    pending(Routes.WebViewCookiesTester, 'Test WebView Cookies'),
    {
      route: Routes.BridgeTesterWebView,
      screen: WebViewScreen,
      // This row is written out by hand because its content is markup handed over in the route's
      // parameters, where the builders above work from a page key or an address.
      params: () => ({
        // Both fallbacks are needed: params may be absent altogether, or present without html. In
        // either case the source still holds a string.
        webViewSourceBuilder: ({ params }: { params?: { html?: string } }) => ({ html: params?.html ?? '' }),
      }),
    },
    pending(Routes.ReviveListTest, 'App Revive List'),
    pending(Routes.FirebaseServicesTest, 'Services Firebase'),
    pending(OobRoutes.SSE_INFO, 'SEA Terminal Information'),
    pending(Routes.UserAgentHandler, 'User Agent Handler'),
    callersPage(Routes.GenericWebViewWithNavigationControls),
    publicPage(Routes.NewFeatures, 'Nouveautés', 'newFeatures'),
    sitePage(Routes.ContestOrReclamation, 'Contestation et réclamation', 'contestReclamation'),
    sitePage(Routes.ResiliationPrestation, 'Demande de résiliation', 'resiliationPrestation'),
    sitePage(Routes.DonneurOrdreHLVtoZQ, 'Changement IBAN Halvern', 'donneurOrdreHLVtoZQ'),
  ]),
];

/**
 * The route named here is that of the first row in othersRows, so the two have to change together.
 */
export const OthersNavigator = makeStack(Routes.OthersHub, othersRows);
