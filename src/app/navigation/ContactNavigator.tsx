import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import { group, makeStack, redHeader, type StackRow } from '@/shared/navigation/stackScreens';
import { sitePage } from '@/web/webview/webPages';
import { sharedPages } from './sharedPages';

/**
 * Pages to which the contact page leads. The home stack holds them too, because the assistant can replace the
 * contact tab.
 */
export const contactRows: StackRow[] = group(redHeader, [
  sitePage(Routes.PaymentMethod, 'Moyens de paiement', 'paymentMethod'),
  sitePage(Routes.CustomerPortalAndSecurity, 'Espace client et sécurité', 'customerPortalAndSecurity'),
  sitePage(Routes.BanksAccount, 'Comptes bancaires', 'banksAccount'),
  sitePage(Routes.Emergency, 'Urgences', 'emergency'),
  sitePage(Routes.Insurance, 'Assurance', 'insurance'),
  sitePage(Routes.Savings, 'Epargne', 'savings'),
  sitePage(Routes.Loan, 'Crédit', 'loan'),
  sharedPages.Messagerie,
  sitePage(Routes.Appointment, 'Prendre Rdv', 'appointment'),
  sitePage(Routes.FindAgency, 'Trouver une agence', 'findAgency'),
  sharedPages.ContactUs,
  sharedPages.Aide,
  sharedPages.GenericWebViewWithNavigationControls,
]);

const ContactHub = lazyScreen(() => import('@/menu/contact/Contact').then((module) => module.ContactScreen));

/** Returns the row of the contact page. Its links open in the same tab. */
export const contactHub = (tab: typeof Routes.Contact | typeof Routes.Accueil): StackRow => ({
  route: Routes.ContactHub,
  screen: ContactHub,
  params: () => ({ parentScreen: tab }),
});

export const ContactNavigator = makeStack(Routes.ContactHub, [contactHub(Routes.Contact), ...contactRows]);
