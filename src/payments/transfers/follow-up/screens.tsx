import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes, type RouteParameters } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { OrderEnded, PermanentTransfer } from '../schedule/screens';
import {
  OrderStatusHeaderTitle,
  PaymentStatusHeaderTitle,
  StatusHeaderTitle,
  orderHeader,
} from './orderHeader';

const OrdersList = lazyScreen(
  () => import('./UnifiedTransfersFollowScreen').then((module) => module.UnifiedTransfersFollowScreen),
  {
    next: () =>
      Promise.all(
        [OneOffTransfer, PermanentTransfer, OrderStatusHeaderTitle].map(({ preload }) => preload()),
      ),
  },
);
const OneOffTransfer = lazyScreen(
  () => import('./OneOffTransferDetailScreen').then((module) => module.OneOffTransferDetailScreen),
  { next: OrderEnded.preload },
);

const PelTransfer = lazyScreen(
  () => import('../pel/PelTransferScreen').then((module) => module.PelTransferScreen),
  { next: () => PelSuccess.preload() },
);
const PelSuccess = lazyScreen(() =>
  import('../pel/PelTransferSuccessScreen').then((module) => module.PelTransferSuccessScreen),
);
const PelTracking = lazyScreen(
  () => import('../pel/PelTransferTrackingScreen').then((module) => module.PelTransferTrackingScreen),
  { next: () => PelDetail.preload() },
);
const PelDetail = lazyScreen(() =>
  import('../pel/PelTransferTrackingDetailScreen').then((module) => module.PelTransferTrackingDetailScreen),
);

/** Payments into a housing savings plan. */
export const pelRows: StackRow[] = [
  { route: Routes.PelTransfer, screen: PelTransfer, options: { title: 'Virement PEL' } },
  { route: Routes.PelTransferSuccess, screen: PelSuccess, options: { title: 'Confirmation' } },
  { route: Routes.PelTransferTracking, screen: PelTracking, options: { title: 'Suivi PEL' } },
  {
    route: Routes.PelTransferTrackingDetail,
    screen: PelDetail,
    options: ({ route }) => {
      const { status = '', statusLedKind = 'inactive' }: RouteParameters['PelTransferTrackingDetail'] =
        route.params ?? {};
      return {
        title: 'Détail du virement',
        headerTitle: () => <StatusHeaderTitle statusLedKind={statusLedKind}>{status}</StatusHeaderTitle>,
      };
    },
  },
];

/** What became of the customer's transfers. */
export const followUpRows: StackRow[] = [
  {
    route: Routes.HubTransferTracking,
    screen: lazyScreen(() => import('./SuiviVirement').then((module) => module.SuiviVirement), {
      next: () => OrdersList.preload(),
    }),
    options: { title: 'Suivi de virement' },
  },
  { route: Routes.UnifiedTransfersFollow, screen: OrdersList, options: { title: 'Suivi de virement' } },
  { route: Routes.OneOffTransferDetail, screen: OneOffTransfer, options: orderHeader },
  {
    route: Routes.PaymentDetail,
    screen: lazyScreen(() => import('./PaymentDetailScreen').then((module) => module.PaymentDetailScreen)),
    options: { title: 'Détail du virement', headerTitle: () => <PaymentStatusHeaderTitle /> },
  },
];
