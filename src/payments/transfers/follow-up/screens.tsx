/*
 * Lists the routes for following transfers and loads their screens on demand. `next` names what a
 * screen preloads for the step after it: the hub prepares the list, the list prepares both detail
 * screens and their title, and a one-off transfer prepares `OrderEnded`. `PermanentTransfer` is
 * imported only for this and has no row here.
 */
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { OrderEnded, PermanentTransfer } from '../schedule/screens';
import { OrderStatusHeaderTitle, PaymentStatusHeaderTitle, orderHeader } from './orderHeader';

const OrdersList = lazyScreen(
  () => import('./UnifiedTransfersFollowScreen').then((module) => module.UnifiedTransfersFollowScreen),
  {
    // `OneOffTransfer` is declared below, so it may only be read once this function runs. Reading
    // it while the module loads would throw.
    next: () =>
      Promise.all(
        [OneOffTransfer, PermanentTransfer, OrderStatusHeaderTitle].map(({ preload }) => preload()),
      ),
  },
);
/**
 * Has a name of its own because both the list's preload and a row below need the same screen.
 */
const OneOffTransfer = lazyScreen(
  () => import('./OneOffTransferDetailScreen').then((module) => module.OneOffTransferDetailScreen),
  { next: OrderEnded.preload },
);

/** Screens on which customers follow their transfers. */
export const followUpRows: StackRow[] = [
  {
    route: Routes.HubTransferTracking,
    screen: lazyScreen(() => import('./SuiviVirement').then((module) => module.SuiviVirement), {
      next: () => OrdersList.preload(),
    }),
    options: { title: 'Suivi de virement' },
  },
  {
    route: Routes.UnifiedTransfersFollow,
    screen: OrdersList,
    options: { title: 'Suivi de virement' },
    beginsAnew: true,
  },
  { route: Routes.OneOffTransferDetail, screen: OneOffTransfer, options: orderHeader },
  {
    route: Routes.PaymentDetail,
    screen: lazyScreen(() => import('./PaymentDetailScreen').then((module) => module.PaymentDetailScreen)),
    options: { title: 'Détail du virement', headerTitle: () => <PaymentStatusHeaderTitle /> },
  },
];
