import { getMaxFontSizeMultiplier } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StatusHeaderTitle } from '@/payments/common/orders/StatusHeaderTitle';
import { HeaderBarSkeletonLoader } from '@/payments/common/skeletons';
import { useStores } from '@/shared/store/access';
import { getLedKindStatus, statusToDisplay } from '../rules/orders';
import { useOrderDetail } from './useOrder';

/** Above the detail of an order. */
export const OrderStatusHeaderTitle = observer(({ refSI }: { refSI: string }) => {
  const [order] = useOrderDetail(refSI);
  return RemoteData.isSuccess(order) ? (
    <VupriStatusHeaderTitle status={order.value.statut} />
  ) : (
    <HeaderBarSkeletonLoader />
  );
});

/** Above one payment of a permanent transfer. */
export const PaymentStatusHeaderTitle = observer(() => (
  <VupriStatusHeaderTitle status={useStores().permanentTransferStore.payment?.statut} />
));

const VupriStatusHeaderTitle = ({ status }: { status?: string | null }) => (
  <StatusHeaderTitle statusLedKind={getLedKindStatus(status)}>
    {/* Enlarged, the long form is cut on a small phone. */}
    {statusToDisplay(status, getMaxFontSizeMultiplier() === 1)}
  </StatusHeaderTitle>
);
