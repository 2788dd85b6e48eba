/*
 * Describes the four screens for transfers into plans as rows for the navigation stack. Each
 * screen is loaded through a dynamic import, and the first screen of each pair names the one to
 * preload next: the confirmation after the transfer, the detail after the list.
 */
import { lazyPiece, lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes, type RouteParameters } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';

/**
 * `PelSuccess` is declared further down. The arrow function puts off the access to it, as a direct
 * reference would throw while this module is being evaluated.
 */
const PelTransfer = lazyScreen(
  () => import('./PelTransferScreen').then((module) => module.PelTransferScreen),
  { next: () => PelSuccess.preload() },
);
const PelSuccess = lazyScreen(() =>
  import('./PelTransferSuccessScreen').then((module) => module.PelTransferSuccessScreen),
);
const PelTracking = lazyScreen(
  () => import('./PelTransferTrackingScreen').then((module) => module.PelTransferTrackingScreen),
  { next: () => PelDetail.preload() },
);
const PelDetail = lazyScreen(() =>
  import('./PelTransferTrackingDetailScreen').then((module) => module.PelTransferTrackingDetailScreen),
);

const StatusHeaderTitle = lazyPiece(() =>
  import('@/payments/common/orders/StatusHeaderTitle').then((module) => module.StatusHeaderTitle),
);

export const housingSavingsRows: StackRow[] = [
  { route: Routes.PelTransfer, screen: PelTransfer, options: { title: 'Virement PEL' } },
  { route: Routes.PelTransferSuccess, screen: PelSuccess, options: { title: 'Confirmation' } },
  {
    route: Routes.PelTransferTracking,
    screen: PelTracking,
    options: { title: 'Suivi PEL' },
    beginsAnew: true,
  },
  {
    route: Routes.PelTransferTrackingDetail,
    screen: PelDetail,
    // A function, because the header depends on the parameters of the route. When the detail
    // screen sets a new status after a cancellation, the header follows.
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
