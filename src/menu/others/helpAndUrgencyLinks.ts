/*
 * Builds a fixed list of help links in titled sections. Each link carries its own action, which
 * receives the caller's `navigate` on a press. Some actions use it to open a page; the others
 * ignore it and go to a tab through `openInTab` or to the external browser. Two small builders
 * fill in ids and visibility, so an entry states only its title, icon and action.
 */
import type { GridLink, IconName } from '@zq/components';
import { ENV, openLinkInExternalBrowser } from '@zq/core';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/** Titles of the links to help. Several screens share them. */
export const TilesTitle = {
  OPPOSE_CARD: 'Opposition carte',
  RECLAMATION_CARD: 'Réclamation carte',
  CONTACT_US: 'Contacter ma\nbanque',
  FIND_AGENCY: 'Trouver une agence\nou un distributeur',
  LEGAL_MENTIONS: 'Mentions légales',
  NOVELTY: 'Nouveautés',
  CONTEST_OR_RECLAMATION: 'Contester ou faire une réclamation',
  TERMINATED_PRODUCT_OR_SERVICE: 'Résilier un produit ou service',
  DEAF_SERVICES: 'Services sourds et malentendant',
  HELP: 'Aide',
  REPORT_PROBLEM: 'Signaler un problème avec\nmon application',
  CLEAR_DATA: '[TESTING] Supprimer données du terminal',
  SHOW_SEA_TERMINAL_INFO: '[DEV] SEA Terminal Information',
} as const;

/**
 * Each value is both heading and id of a section, so new wording changes the id as well.
 */
export const PageSectionsEnum = {
  CARD: 'Carte',
  CONTACT: 'Contact',
  LEGAL_INFOS: 'Infos légales',
  ASSISTANCE: 'Assistance',
} as const;

/**
 * `navigate` comes from the caller because the list is created when the module loads, outside any
 * component, where the hook `useNavigation` can't run.
 */
export type HelpLink = GridLink & { onPress: (caller: Pick<Navigation, 'navigate'>) => void };
export type HelpSection = { id: string; title: string; links: readonly HelpLink[] };

/**
 * The title doubles as the id, so two sections of one list need different titles.
 */
const section = (title: string, links: readonly HelpLink[]): HelpSection => ({ id: title, title, links });

/**
 * The id is the title with its line breaks, as in 'Contacter ma\nbanque'. Code that looks for a
 * link by id must use the constant from `TilesTitle`.
 */
const link = (title: string, icon: IconName, onPress: HelpLink['onPress']): HelpLink => ({
  id: title,
  icon,
  texts: { title },
  show: true,
  onPress,
});

/**
 * Links for customers who need help, before or after a sign-in. Pages that exist outside the tabs open with
 * `navigate`, above the screen that the customer is on.
 */
export const HELP_AND_URGENCY_LINKS: readonly HelpSection[] = [
  section(PageSectionsEnum.CARD, [
    link(TilesTitle.OPPOSE_CARD, 'ico_card_opposition', () => openInTab(Routes.Cartes, Routes.OpposeCard)),
    link(TilesTitle.RECLAMATION_CARD, 'ico_card_reclamation', () =>
      openInTab(Routes.Cartes, Routes.ReclamationCard),
    ),
  ]),
  section(PageSectionsEnum.CONTACT, [
    link(TilesTitle.CONTACT_US, 'ico_userProfile', ({ navigate }) =>
      navigate(Routes.ContactUs, { fromHelpUrgency: true }),
    ),
    link(TilesTitle.FIND_AGENCY, 'ico_agence', ({ navigate }) => navigate(Routes.FindAgency)),
  ]),
  section(PageSectionsEnum.LEGAL_INFOS, [
    link(TilesTitle.LEGAL_MENTIONS, 'ico_mentions_legales', ({ navigate }) => navigate(Routes.LegalNotice)),
    link(TilesTitle.NOVELTY, 'ico_nouveautes', ({ navigate }) => navigate(Routes.NewFeatures)),
  ]),
  section(PageSectionsEnum.ASSISTANCE, [
    link(
      TilesTitle.DEAF_SERVICES,
      'ico_sourds_malentendants',
      () => void openLinkInExternalBrowser(ENV.urlDeafServices),
    ),
    link(TilesTitle.HELP, 'ico_aide', () => openInTab(Routes.Autres, Routes.Aide)),
  ]),
];
