/*
 * Turns the state of an order's load into one of three views: the content from `children`, an
 * error with a retry, or a placeholder.
 */
import { Wrapper, useTheme, useFullBleed } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SubHeaderBarSkeletonLoader, TransferSkeletonLoader } from '@/payments/common/skeletons';
import { FailureOrderDetail } from '../components/FailureOrderDetail';
import type { OrderDetail } from '../services/records';
import { useOrderDetail } from './useOrder';

/**
 * `children` is a function that is called only after a successful load, so it never has to deal
 * with a missing order.
 */
type Props = { refSI: string; children: (order: OrderDetail) => ReactNode };

/** Loads an order and passes it to `children`. */
export const RemoteOrderDetail = observer(({ refSI, children }: Props) => {
  const [order, refresh] = useOrderDetail(refSI);
  if (RemoteData.isSuccess(order)) {
    return children(order.value);
  }
  // Whatever is neither success nor failure shows the placeholder.
  return RemoteData.isFailure(order) ? (
    <FailureOrderDetail error={order.error} onRefresh={refresh} />
  ) : (
    <OrderDetailLoader />
  );
});

const OrderDetailLoader = () => {
  // The header's placeholder takes the page's header colour over the full width.
  const { backgroundColor } = useTheme().components.common.page['with-header-background'];
  return (
    <>
      <View style={[{ backgroundColor }, useFullBleed()]}>
        <Wrapper kind="regular" />
        <SubHeaderBarSkeletonLoader />
      </View>
      <TransferSkeletonLoader />
    </>
  );
};
