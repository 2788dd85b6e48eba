/*
 * Maps the key of an offer to what its tile on the home page needs: a background picture, texts, a
 * button label and the action of a press. The entries are plain data, and only a press runs their
 * navigation. `satisfies` checks each entry against the type, while `as const` keeps the exact
 * keys and texts visible to code that imports the map. Two of the pictures serve two offers each,
 * so a change to one of them alters both tiles.
 */
import type { Picture } from '@zq/components';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { jovixWordmark } from './jovixWordmark';
import { delegatedManagementPicture, pelagioPicture, stockExchangePicture, wealthPicture } from './pictures';

export type SpecificWidget = {
  imgBackground: Picture;
  /**
   * Optional, like the title in `body`: `jovix` has an icon and no title, the other entries have a
   * title and no icon.
   */
  icon?: Picture;
  body: { title?: string; content: string };
  button: { label: string };
  onPress: () => void;
};

/**
 * Takes the page now and returns the handler, so `openPage(Routes.Bourse)` in the map opens
 * nothing while the module loads.
 */
const openPage = (page: RouteName) => () => openInTab(Routes.Accueil, page);

/** Offers that have a widget of their own on the home page. */
export const SPECIFIC_WIDGETS = {
  pelagio: {
    imgBackground: pelagioPicture,
    body: { title: 'Pelagio', content: 'Notre solution innovante pour vos investissements.' },
    button: { label: 'Découvrir' },
    onPress: openPage(Routes.DiscoverPelagio),
  },
  gestionConseil: {
    imgBackground: pelagioPicture,
    body: {
      title: 'Pelagio',
      content: 'Une solution digitale et des experts pour vous apporter du conseil en arbitrage.',
    },
    button: { label: 'Accéder' },
    onPress: openPage(Routes.GestionConseil),
  },
  gestionDeleguee: {
    imgBackground: delegatedManagementPicture,
    body: {
      title: 'Gestion déléguée',
      content: 'Une expertise reconnue pour déléguer en toute confiance.',
    },
    button: { label: 'Accéder' },
    onPress: openPage(Routes.GestionDeleguee),
  },
  patrimoine: {
    imgBackground: wealthPicture,
    body: {
      title: 'Patrimoine',
      content: 'Tableau de bord, diagnostic financier, informations patrimoniales',
    },
    button: { label: 'Accéder' },
    onPress: openPage(Routes.Patrimoine),
  },
  bourse: {
    imgBackground: stockExchangePicture,
    body: { title: 'Bourse', content: 'Suivez votre portefeuille d’actions en temps réel.' },
    button: { label: 'Accéder' },
    onPress: openPage(Routes.Bourse),
  },
  jovix: {
    imgBackground: stockExchangePicture,
    icon: jovixWordmark,
    body: { content: 'La carte des ados, pilotée par les parents..' },
    button: { label: 'Accéder' },
    onPress: openPage(Routes.Jovix),
  },
} as const satisfies Record<string, SpecificWidget>;
