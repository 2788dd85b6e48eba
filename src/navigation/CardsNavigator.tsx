/*
 * Builds the stack of card pages: the list of cards, a card's detail, and web pages for the
 * services around cards. The list and the detail stand outside the red header group. Rows made by
 * sitePage or sharedPages can be reused with another screen, because a screen written after the
 * spread replaces theirs.
 */
import { CardDetail, cardDetailRow } from './cardRows';
import { lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import { sharedPages } from './sharedPages';
import { group, makeStack, redHeader, type StackRow } from './stackScreens';
import { sitePage } from './webPages';

/**
 * Two rows draw this one component, opposition in general and opposition for a card by its id, so
 * its code is fetched once for both.
 */
const OppositionPage = lazyScreen(() =>
  import('@/cards/detail/WebViewOppositionCarte').then((module) => module.WebViewOppositionCarte),
);

const CardPage = lazyScreen(() => import('@/cards/CardPage').then((module) => module.CardPage));

export const cardsRows: StackRow[] = [
  {
    route: Routes.CardsHub,
    screen: lazyScreen(() => import('@/cards/list/CardList').then((module) => module.CardList), {
      // Runs 300 ms after the list's code has loaded and the list is up, so a first tap on a card
      // usually finds the detail's code there.
      next: () => CardDetail.preload(),
    }),
  },
  cardDetailRow,
  ...group(redHeader, [
    { ...sharedPages.GenericWebViewWithNavigationControls, screen: CardPage },
    sharedPages.PersonalizeCard,
    sitePage(Routes.ZqBankCards, 'Les cartes bancaires ZQ', 'cardsHub', {
      manageHeaderLeftDynamically: true,
    }),
    { ...sitePage(Routes.OpposeCard, 'Opposition carte', 'opposeCard'), screen: OppositionPage },
    { route: Routes.OppositionCarteParId, screen: OppositionPage, options: { title: 'Opposition carte' } },
    sitePage(Routes.ReclamationCard, 'Réclamation carte', 'reclamationCard'),
  ]),
];

export const CardsNavigator = makeStack(Routes.CardsHub, cardsRows);
