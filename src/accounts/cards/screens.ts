import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';

export const CardDetail = lazyScreen(() => import('./detail/CardDetail').then((module) => module.CardDetail));

/** Cards open from their own tab, and from under an account. */
export const cardDetailRow: StackRow = { route: Routes.CardDetail, screen: CardDetail };
