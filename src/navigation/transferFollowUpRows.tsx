import { lazyPiece, lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import type { ScreenOptions, StackRow } from './stackScreens';

const loadTitles = () => import('@/transfers/follow-up/OrderStatusHeaderTitle');
const OrderStatusHeaderTitle = lazyPiece(async () => (await loadTitles()).OrderStatusHeaderTitle);
const PaymentStatusHeaderTitle = lazyPiece(async () => (await loadTitles()).PaymentStatusHeaderTitle);

const OrdersList = lazyScreen(
  () =>
    import('@/transfers/follow-up/UnifiedTransfersFollowScreen').then(
      (module) => module.UnifiedTransfersFollowScreen,
    ),
  { next: () => Promise.all([OneOffTransfer.preload(), OrderStatusHeaderTitle.preload()]) },
);
const OneOffTransfer = lazyScreen(() =>
  import('@/transfers/follow-up/OneOffTransferDetailScreen').then(
    (module) => module.OneOffTransferDetailScreen,
  ),
);

/** Says how the order stands that the screen is about. */
export const orderHeader: ScreenOptions = ({ route }) => ({
  title: 'Détail du virement',
  headerTitle: () => <OrderStatusHeaderTitle refSI={(route.params?.refSI as string | undefined) ?? ''} />,
});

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
