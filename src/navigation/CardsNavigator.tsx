import { Routes } from './routes';
import { group, makeStack, pending, redHeader, type StackRow } from './stackScreens';
import { callersPage, sitePage } from './webPages';

export const cardsRows: StackRow[] = [
  pending(Routes.CardsHub, 'Cartes'),
  pending(Routes.CardDetail, 'Ma carte'),
  ...group(redHeader, [
    callersPage(Routes.GenericWebViewWithNavigationControls),
    sitePage(Routes.PersonalizeCard, 'Personnaliser ma carte', 'personalizeCard'),
    sitePage(Routes.ZqBankCards, 'Les cartes bancaires ZQ', 'cardsHub', {
      manageHeaderLeftDynamically: true,
    }),
    sitePage(Routes.OpposeCard, 'Opposition carte', 'opposeCard'),
    pending(Routes.OppositionCarteParId, 'Opposition carte'),
    sitePage(Routes.ReclamationCard, 'Réclamation carte', 'reclamationCard'),
  ]),
];

export const CardsNavigator = makeStack(Routes.CardsHub, cardsRows);
