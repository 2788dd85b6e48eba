import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';

export const CardDetail = lazyScreen(() => import('./detail/CardDetail').then((module) => module.CardDetail));

/** Belongs to two navigators, because a card opens from the tab of the cards or from its account. */
export const cardDetailRow: StackRow = {
  route: Routes.CardDetail,
  screen: CardDetail,
  options: { title: 'Détail de la carte' },
};
