/*
 * Builds the contact stack: a hub that is still pending, followed by the help and service pages it
 * leads to. The pages are kept in a list of their own, so another stack can take them without the
 * hub. The messaging row is also exported alone, for stacks that need just that page.
 */
import { WebViewPaths } from '@/webview/WebViewPaths';
import { Routes } from './routes';
import { group, makeStack, pending, redHeader, type StackRow } from './stackScreens';
import { builtPage, callersPage, sitePage } from './webPages';

/**
 * The address is built from the route's parameters when the page needs it. Boolean turns an absent
 * newMsg into false, so the path builder gets a real boolean in either case.
 */
export const messagingRow = builtPage(Routes.Messagerie, 'Messagerie', ({ newMsg }) =>
  WebViewPaths.messagerie(Boolean(newMsg)),
);

/** What the contact hub leads to. The home stack holds them too, for when the assistant has taken the contact tab. */
export const contactRows: StackRow[] = group(redHeader, [
  sitePage(Routes.PaymentMethod, 'Moyens de paiement', 'paymentMethod'),
  sitePage(Routes.CustomerPortalAndSecurity, 'Espace client et sécurité', 'customerPortalAndSecurity'),
  sitePage(Routes.BanksAccount, 'Comptes bancaires', 'banksAccount'),
  sitePage(Routes.Emergency, 'Urgences', 'emergency'),
  sitePage(Routes.Insurance, 'Assurance', 'insurance'),
  sitePage(Routes.Savings, 'Epargne', 'savings'),
  sitePage(Routes.Loan, 'Crédit', 'loan'),
  messagingRow,
  sitePage(Routes.Appointment, 'Prendre Rdv', 'appointment'),
  sitePage(Routes.FindAgency, 'Trouver une agence', 'findAgency'),
  pending(Routes.ContactUs, 'Contacter ma banque'),
  sitePage(Routes.Aide, 'Aide', 'aide'),
  callersPage(Routes.GenericWebViewWithNavigationControls),
]);

/**
 * The hub takes the pending row and adds params after the spread, which tells the screen that its
 * parent is the Contact route.
 */
export const ContactNavigator = makeStack(Routes.ContactHub, [
  { ...pending(Routes.ContactHub, 'Contact'), params: () => ({ parentScreen: Routes.Contact }) },
  ...contactRows,
]);
