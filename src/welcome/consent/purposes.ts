/*
 * Holds the texts and links of the consent list, each tied to the privacy category under which its
 * answer is saved. `CmpParameterScreen` filters the table and `CmpParamItem` draws the rows in the
 * order given here. The table is built once, when the module loads, so the page addresses and the
 * text chosen by `getIsFWE` are fixed then, whereas `hidden` is checked at each render.
 * `presets.ts` must be ready by that time and so can't depend on this table in turn.
 */
import { ENV } from '@zq/core';
import type { PrivacyCat } from '@/shared/analytics';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { getIsFWE } from './presets';

/**
 * A link leads either to a web page or to a screen. `SeeMoreLinks` looks for the key `url`, so a
 * link to a screen must not carry that key, even with an undefined value.
 */
export type PurposeLink = { label: string } & ({ url: string } | { routeName: RouteName; params?: object });

/** Purpose for which cookies are used: a row of the list, or a part of one (`childs`). */
export type Purpose = {
  /**
   * React's key for the row, so it must be unique among its neighbours. It plays no part in
   * saving; `privacy_cat` does that.
   */
  id: string;
  /**
   * Entries with the same category would share one answer, and their switches would move together.
   */
  privacy_cat: PrivacyCat;
  /**
   * May contain one line break for display. The switch's accessibility label puts a space in its
   * place, and replaces only the first.
   */
  title: string;
  /**
   * `CmpParamItem` leaves out the paragraph for a child without it, such as '4a'.
   */
  content?: string;
  /** True if the customer can't refuse the purpose. */
  disabled?: boolean;
  /** Names of the applications that don't show the purpose. */
  hidden?: { readonly [appName: string]: true };
  /** Text that appears after a press on "Voir plus", like the links and `childs` below. */
  seeMoreText?: string;
  /**
   * Needs no `seeMoreText`: the links of a row appear on unfolding even without one.
   */
  seeMoreLinks?: readonly PurposeLink[];
  /**
   * Only one level is drawn, and only in a row that has `seeMoreText`. A child shows its title,
   * content and links; its own `disabled`, `seeMoreText` and `childs` have no effect.
   */
  childs?: readonly Purpose[];
};

/**
 * For FWE, the filter drops '1', '5' and '3' and leaves '2' and '4'. `allAcceptedPrivacyFWE` in
 * `presets.ts` repeats this choice by hand with a '0' for each of the three categories. Whoever
 * hides another purpose must change both places, or "Tout accepter" would save a '1' for a purpose
 * that the customer never saw.
 */
export const CMPPARAMCONSTANTS: readonly Purpose[] = [
  {
    id: '2',
    privacy_cat: 'PRIVACY_CAT_2',
    title: 'Cookies liés au fonctionnement\n(non soumis à consentement)',
    content:
      'Il s’agit des cookies de fonctionnement indispensables à la navigation sur notre application (comme les identifiants de session) qui vous permettent d’utiliser les principales fonctionnalités de notre application et de sécuriser votre connexion. Ils vous permettent par exemple d’accéder directement à des espaces réservés et personnels de notre application, grâce à des identifiants ou des données que vous nous avez antérieurement confiés.',
    disabled: true,
    seeMoreText:
      "Il s’agit des cookies qui ne sont pas indispensables à la navigation sur notre application mais qui ont pour finalité exclusive de permettre ou d’optimiser son fonctionnement et de vous donner accès à des fonctionnalités spécifiques de l'application. Ils vous permettent également d’adapter la présentation de notre application aux préférences d’affichage de votre terminal. Ces cookies vous permettent ainsi d’avoir une navigation fluide et sur mesure.\nIl s’agit enfin des cookies de mesure d’audience, exemptés de consentement notamment car produisant uniquement des données statistiques anonymes.",
  },
  {
    id: '4',
    privacy_cat: 'PRIVACY_CAT_4',
    title: "Cookies de mesure d'audience",
    content:
      'Il s’agit de cookies qui nous permettent de mieux connaître l’utilisation et les performances de notre application, d’établir des statistiques, des volumes de fréquentation et d’utilisation des divers éléments de notre application (pages visitées, parcours de navigation, etc.).',
    seeMoreText: getIsFWE()
      ? 'Ceci nous permet d’améliorer l’intérêt et l’ergonomie de nos services notamment dans le cadre de la sollicitation de votre avis sur notre application.'
      : 'Ceci nous permet d’améliorer l’intérêt et l’ergonomie de nos services notamment dans le cadre de la sollicitation de votre avis sur notre application. Ces cookies servent également à établir des statistiques sur la performance de nos campagnes publicitaires et à personnaliser le contenu de notre application en fonction de votre profil et de votre navigation.',
    childs: [
      {
        id: '4a',
        privacy_cat: 'PRIVACY_CAT_4A',
        title: 'Collecte de données exemptées de consentement Piano Analytics',
        seeMoreLinks: [
          {
            label: "Il s'agit des cookies exemptés de mesure d'audience du partenaire Piano Analytics",
            routeName: Routes.CharteCookiesCMP,
          },
        ],
      },
    ],
  },
  {
    id: '1',
    privacy_cat: 'PRIVACY_CAT_1',
    title: 'Cookies publicitaires\n(offres personnalisées)',
    content:
      'Ces cookies permettent à ZQ et ses partenaires de vous présenter des publicités personnalisées en fonction de votre navigation sur notre application et de votre profil. ',
    hidden: { FWE: true },
    seeMoreText:
      'ZQ utilise également les données de navigation collectées via ces traceurs pour alimenter sa connaissance client et vous adresser des communications personnalisées en lien avec vos besoins.',
  },
  {
    id: '5',
    privacy_cat: 'PRIVACY_CAT_5',
    title: 'Cookies de partage sur les réseaux sociaux',
    content:
      'Notre application contient des boutons de partage vers les réseaux sociaux, qui vous permettent de partager des contenus de notre application avec d’autres personnes.',
    hidden: { FWE: true },
    seeMoreLinks: [
      { label: 'Facebook', url: ENV.privacyPages.facebook },
      { label: 'Twitter', url: ENV.privacyPages.twitter },
      { label: 'LinkedIn', url: ENV.privacyPages.linkedIn },
    ],
  },
  {
    id: '3',
    privacy_cat: 'PRIVACY_CAT_3',
    title: 'Cookies liés aux vidéos',
    content:
      'Les cookies déposés via les services de partage de vidéo vous permettent de visionner directement sur notre application le contenu multimédia choisi. ',
    hidden: { FWE: true },
    seeMoreLinks: [
      { label: 'Youtube', url: ENV.privacyPages.youtube },
      { label: ENV.videoPartnerName, url: ENV.privacyPages.videoPartner },
    ],
  },
];
