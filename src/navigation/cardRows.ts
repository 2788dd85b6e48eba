import { lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import type { StackRow } from './stackScreens';

export const CardDetail = lazyScreen(() =>
  import('@/cards/detail/CardDetail').then((module) => module.CardDetail),
);

/** Cards open from their own tab, and from under an account. */
export const cardDetailRow: StackRow = { route: Routes.CardDetail, screen: CardDetail };
