/*
 * Builds two tables of stack rows: one for payments into a housing savings plan, one for following
 * up transfers. Screens are imported lazily and linked through next, so that a list names the
 * detail screen it leads to and a form names its confirmation. Some titles are drawn by components
 * that show a status in place of plain text.
 */
import { lazyScreen } from './lazyScreen';
import {
  OrderStatusHeaderTitle,
  PaymentStatusHeaderTitle,
  StatusHeaderTitle,
  orderHeader,
} from './orderHeader';
import { OrderEnded, PermanentTransfer } from './permanentTransferRows';
import { Routes, type RouteParameters } from './routes';
import type { StackRow } from './stackScreens';

const OrdersList = lazyScreen(
  () =>
    import('@/transfers/follow-up/UnifiedTransfersFollowScreen').then(
      (module) => module.UnifiedTransfersFollowScreen,
    ),
  {
    // The arrow puts off reading OneOffTransfer, a const declared further down: listing it
    // directly would throw while the module loads. Each preload is called detached from its
    // object, so it must not rely on this.
    next: () =>
      Promise.all(
        [OneOffTransfer, PermanentTransfer, OrderStatusHeaderTitle].map(({ preload }) => preload()),
      ),
  },
);
/**
 * OrderEnded.preload is read as soon as this line runs, so permanentTransferRows must have been
 * evaluated by then; an import cycle between the two modules would break it.
 */
const OneOffTransfer = lazyScreen(
  () =>
    import('@/transfers/follow-up/OneOffTransferDetailScreen').then(
      (module) => module.OneOffTransferDetailScreen,
    ),
  { next: OrderEnded.preload },
);

/**
 * PelSuccess is declared below, hence the arrow around its preload.
 */
const PelTransfer = lazyScreen(
  () => import('@/transfers/pel/PelTransferScreen').then((module) => module.PelTransferScreen),
  { next: () => PelSuccess.preload() },
);
const PelSuccess = lazyScreen(() =>
  import('@/transfers/pel/PelTransferSuccessScreen').then((module) => module.PelTransferSuccessScreen),
);
const PelTracking = lazyScreen(
  () =>
    import('@/transfers/pel/PelTransferTrackingScreen').then((module) => module.PelTransferTrackingScreen),
  { next: () => PelDetail.preload() },
);
const PelDetail = lazyScreen(() =>
  import('@/transfers/pel/PelTransferTrackingDetailScreen').then(
    (module) => module.PelTransferTrackingDetailScreen,
  ),
);

/** Payments into a housing savings plan. */
export const pelRows: StackRow[] = [
  { route: Routes.PelTransfer, screen: PelTransfer, options: { title: 'Virement PEL' } },
  { route: Routes.PelTransferSuccess, screen: PelSuccess, options: { title: 'Confirmation' } },
  { route: Routes.PelTransferTracking, screen: PelTracking, options: { title: 'Suivi PEL' } },
  {
    route: Routes.PelTransferTrackingDetail,
    screen: PelDetail,
    // A function and not a plain object, because the header depends on the parameters of the route
    // being shown.
    options: ({ route }) => {
      // Without parameters the status is an empty text with an inactive led. The defaults stand in
      // for undefined, not for null.
      const { status = '', statusLedKind = 'inactive' }: RouteParameters['PelTransferTrackingDetail'] =
        route.params ?? {};
      // The plain title is still needed beside headerTitle: makeStack hands options.title to the
      // frame around the screen.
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
    screen: lazyScreen(
      () => import('@/transfers/follow-up/SuiviVirement').then((module) => module.SuiviVirement),
      { next: () => OrdersList.preload() },
    ),
    options: { title: 'Suivi de virement' },
  },
  { route: Routes.UnifiedTransfersFollow, screen: OrdersList, options: { title: 'Suivi de virement' } },
  { route: Routes.OneOffTransferDetail, screen: OneOffTransfer, options: orderHeader },
  {
    route: Routes.PaymentDetail,
    screen: lazyScreen(() =>
      import('@/transfers/follow-up/PaymentDetailScreen').then((module) => module.PaymentDetailScreen),
    ),
    options: { title: 'Détail du virement', headerTitle: () => <PaymentStatusHeaderTitle /> },
  },
];
