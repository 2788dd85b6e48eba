import { Routes } from './routes';
import { sharedPages } from './sharedPages';
import { group, makeStack, pending, redHeader, type StackRow } from './stackScreens';
import { sitePage } from './webPages';

export const cardsRows: StackRow[] = [
  pending(Routes.CardsHub, 'Cartes'),
  pending(Routes.CardDetail, 'Ma carte'),
  ...group(redHeader, [
    sharedPages.GenericWebViewWithNavigationControls,
    sharedPages.PersonalizeCard,
    sitePage(Routes.ZqBankCards, 'Les cartes bancaires ZQ', 'cardsHub', {
      manageHeaderLeftDynamically: true,
    }),
    sitePage(Routes.OpposeCard, 'Opposition carte', 'opposeCard'),
    pending(Routes.OppositionCarteParId, 'Opposition carte'),
    sitePage(Routes.ReclamationCard, 'Réclamation carte', 'reclamationCard'),
  ]),
];

export const CardsNavigator = makeStack(Routes.CardsHub, cardsRows);
