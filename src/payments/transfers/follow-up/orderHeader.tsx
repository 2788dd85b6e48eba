/*
 * Loads the two header titles on demand, and builds the header options that hand the order's
 * reference from the route to its title.
 */
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import type { ScreenOptions } from '@/shared/navigation/stackScreens';

const loadTitles = () => import('./OrderStatusHeaderTitle');
export const OrderStatusHeaderTitle = lazyPiece(async () => (await loadTitles()).OrderStatusHeaderTitle);
export const PaymentStatusHeaderTitle = lazyPiece(async () => (await loadTitles()).PaymentStatusHeaderTitle);

/** Header options that show the status of the order as the title. */
export const orderHeader: ScreenOptions = ({ route }) => ({
  title: 'Détail du virement',
  // A route without a reference gives the title an empty one.
  headerTitle: () => <OrderStatusHeaderTitle refSI={(route.params?.refSI as string | undefined) ?? ''} />,
});
