import { useIsTextEnlarged } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StatusHeaderTitle } from '@/payments/common/orders/StatusHeaderTitle';
import { HeaderBarSkeletonLoader } from '@/payments/common/skeletons';
import { useStores } from '@/shared/store/access';
import { getLedKindStatus, statusToDisplay } from '../rules/orders';
import { useOrderDetail } from './useOrder';

/** Header title for the details of an order: its status. */
export const OrderStatusHeaderTitle = observer(({ refSI }: { refSI: string }) => {
  const [order] = useOrderDetail(refSI);
  return RemoteData.isSuccess(order) ? (
    <VupriStatusHeaderTitle status={order.value.statut} />
  ) : (
    <HeaderBarSkeletonLoader />
  );
});

/** Header title for one payment of a permanent transfer: its status. */
export const PaymentStatusHeaderTitle = observer(() => (
  <VupriStatusHeaderTitle status={useStores().permanentTransferStore.payment?.statut} />
));

const VupriStatusHeaderTitle = ({ status }: { status?: string | null }) => (
  <StatusHeaderTitle statusLedKind={getLedKindStatus(status)}>
    {/* If the text is enlarged, the long label would be cut on a small phone. */}
    {statusToDisplay(status, !useIsTextEnlarged())}
  </StatusHeaderTitle>
);
