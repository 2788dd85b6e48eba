/*
 * Supplies the entries of the contact page: a fixed list of frequent subjects, and links that are
 * built for the tab showing the page. Each entry brings its own `onPress`, so the code that draws
 * it needs no knowledge of routes. The subjects open in the tab Accueil whatever the current tab
 * is, whereas the links follow `parentScreen`, except for the feedback form.
 */
import type { GridLink, IconName } from '@zq/components';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';

/**
 * The literal values serve as ids. Through `as const` they also form the type of `id` in
 * ContactItem, so another text doesn't compile.
 */
export const ContactEnum = {
  KWIBO: 'kwibo',
  MESSAGE: 'Message',
  RDV: 'rdv',
  FIND_AGENCY: 'findAgence',
  OTHER_CONTACT: 'otherContact',
  AVIS: 'avis',
  HELP: 'help',
} as const;

/**
 * Handlers that go through openInTab ignore the argument, but the feedback entry needs its
 * `navigate`. A caller therefore has to pass it for each entry.
 */
type Opening = { onPress: (navigation: Pick<Navigation, 'navigate'>) => void };

export type ContactItem = GridLink & Opening & { id: (typeof ContactEnum)[keyof typeof ContactEnum] };
export type FrequentCategory = Pick<GridLink, 'texts'> & Opening & { icon: IconName };

/** Tab that shows the contact page. Most links of the page open in the same tab. */
export type ParentScreen = typeof Routes.Contact | typeof Routes.Accueil;

/**
 * Has no `onPress`, so it is a GridLink but no ContactItem: whoever shows it must supply the
 * action.
 */
export const CONTACT_KWIBO = {
  id: ContactEnum.KWIBO,
  icon: 'ico_kwibo',
  texts: { title: 'Posez-moi une question' },
  show: true,
} as const satisfies GridLink;

const category = (title: string, icon: IconName, route: RouteName): FrequentCategory => ({
  icon,
  texts: { title },
  onPress: () => openInTab(Routes.Accueil, route),
});

/** Subjects that customers ask about most often. */
export const listUrlContact: readonly FrequentCategory[] = [
  category('Moyens de paiement', 'ico_terminal_paiement', Routes.PaymentMethod),
  category('Espace client et sécurité', 'ico_espace_client', Routes.CustomerPortalAndSecurity),
  category('Comptes bancaires', 'ico_account', Routes.BanksAccount),
  category('Urgences', 'ico_urgences', Routes.Emergency),
  category('Assurance', 'ico_insurance', Routes.Insurance),
  category('Epargne', 'ico_savings', Routes.Savings),
  category('Crédit', 'ico_loans', Routes.Loan),
];

type Facts = { parentScreen: ParentScreen; hasAcceptedAnalyticsPrivacy: boolean };

/**
 * Returns all six entries, hidden ones included, so the caller has to respect `show`. If the
 * customer has refused the analytics, for instance, AVIS is still in the list, with `show` false.
 * The remote flags are read during the call, so a later change needs a new call.
 */
export const getContactItems = ({ parentScreen, hasAcceptedAnalyticsPrivacy }: Facts): ContactItem[] => {
  // Returns a handler instead of opening the route at once. Without the second arrow, building the
  // list would already navigate.
  const here = (route: RouteName) => () => openInTab(parentScreen, route);
  return [
    {
      id: ContactEnum.MESSAGE,
      icon: 'ico_messagerie',
      texts: { title: 'Messagerie' },
      show: true,
      onPress: here(Routes.Messagerie),
    },
    {
      id: ContactEnum.RDV,
      icon: 'ico_rendez_vous',
      texts: { title: 'Prendre Rdv' },
      show: true,
      onPress: here(Routes.Appointment),
    },
    {
      id: ContactEnum.FIND_AGENCY,
      icon: 'ico_agence',
      texts: { title: 'Trouver une agence \nou un distributeur' },
      show: true,
      onPress: here(Routes.FindAgency),
    },
    {
      id: ContactEnum.OTHER_CONTACT,
      icon: 'ico_userProfile',
      texts: { title: 'Mes autres\ncontacts' },
      show: true,
      onPress: here(Routes.ContactUs),
    },
    {
      id: ContactEnum.AVIS,
      icon: 'ico_donner_avis',
      texts: { title: 'Donner votre avis' },
      // Customers who refuse the analytics aren't asked for their opinion either.
      show: hasAcceptedAnalyticsPrivacy && remoteConfig.getBoolean('show_button_avis'),
      onPress: ({ navigate }) => navigate(Routes.ReportFeedback),
    },
    {
      id: ContactEnum.HELP,
      icon: 'ico_aide',
      texts: { title: 'Aide' },
      show: remoteConfig.getBoolean('contact_show_help_link_enabled'),
      onPress: here(Routes.Aide),
    },
  ];
};
