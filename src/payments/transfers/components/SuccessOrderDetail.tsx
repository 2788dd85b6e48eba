import { StyledReverseFlatList } from '@zq/components';
import type { ReactElement } from 'react';
import type { ListRenderItem } from 'react-native';
import type { OrderPayment } from '../services/records';
import { OrderDetailContent, type OrderDetailContentProps } from './OrderDetailContent';

type Props = Omit<OrderDetailContentProps, 'detail' | 'listItemsToDisplay'> & {
  orderDetailData: OrderDetailContentProps['detail'];
  transferItems: OrderDetailContentProps['listItemsToDisplay'];
  footer?: ReactElement;
  /** The latest payments of a permanent transfer. */
  paymentsToDisplay?: readonly OrderPayment[];
  renderItem?: ListRenderItem<OrderPayment>;
};

/** Details of an order, with its latest payments in two columns and its actions below them. */
export const SuccessOrderDetail = ({
  orderDetailData,
  transferItems,
  footer,
  paymentsToDisplay,
  renderItem = () => null,
  ...content
}: Props) => (
  <StyledReverseFlatList
    bounces={false}
    numColumns={2}
    data={paymentsToDisplay}
    renderItem={renderItem}
    keyExtractor={(_, index) => String(index)}
    ListHeaderComponent={
      <OrderDetailContent {...content} detail={orderDetailData} listItemsToDisplay={transferItems} />
    }
    ListFooterComponent={footer}
  />
);
