/*
 * Builds the stack of the cards tab from a list of rows, each of which joins a route to its screen
 * and options. The list of cards and the opposition page are imported through functions, so their
 * code can load apart from this module.
 */
import { CardDetail, cardDetailRow } from '@/accounts/cards/screens';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import { group, makeStack, redHeader, type StackRow } from '@/shared/navigation/stackScreens';
import { sitePage } from '@/web/webview/webPages';
import { sharedPages } from './sharedPages';

/**
 * Created once and used for both opposition routes. In the `OpposeCard` row it has to follow the
 * spread, or the screen of `sitePage` would replace it.
 */
const OppositionPage = lazyScreen(() =>
  import('@/accounts/cards/detail/WebViewOppositionCarte').then((module) => module.WebViewOppositionCarte),
);

export const cardsRows: StackRow[] = [
  {
    route: Routes.CardsHub,
    screen: lazyScreen(() => import('@/accounts/cards/list/CardList').then((module) => module.CardList), {
      // Wrapped in a function, so that evaluating this module doesn't already preload the card's
      // detail.
      next: () => CardDetail.preload(),
    }),
    options: { title: 'Vos cartes' },
  },
  cardDetailRow,
  ...group(redHeader, [
    sharedPages.GenericWebViewWithNavigationControls,
    sharedPages.PersonalizeCard,
    sitePage(Routes.ZqBankCards, 'Les cartes bancaires ZQ', 'cardsHub', {
      manageHeaderLeftDynamically: true,
    }),
    { ...sitePage(Routes.OpposeCard, 'Opposition carte', 'opposeCard'), screen: OppositionPage },
    {
      route: Routes.OppositionCarteParId,
      screen: OppositionPage,
      options: { title: 'Opposition carte' },
      beginsAnew: true,
    },
    sitePage(Routes.ReclamationCard, 'Réclamation carte', 'reclamationCard'),
  ]),
];

export const CardsNavigator = makeStack(Routes.CardsHub, cardsRows);
