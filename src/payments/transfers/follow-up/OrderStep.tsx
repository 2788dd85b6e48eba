import { Page, SharedStatusBar, Spinner } from '@zq/components';
import { RemoteData } from '@zq/core';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SignatureModal } from '@/security/signature/SignatureModal';
import type { Navigation } from '@/shared/navigation/routes';
import { FailureOrderDetail } from '../components/FailureOrderDetail';

export type OrderStepProps = { route: { params?: { refSI?: string } }; navigation: Navigation };

type Props<Order> = {
  /** The order, and how to ask for it anew. */
  order: [RemoteData<Order>, () => void];
  /** Nothing can be chosen while a choice is carried out. */
  isBusy?: boolean;
  children: (order: Order) => ReactNode;
};

/** A step that changes an order: it begins with what the order says, and has the change signed over itself. */
export const OrderStep = <Order,>({ order: [order, reload], isBusy = false, children }: Props<Order>) => (
  <>
    {RemoteData.isSuccess(order) && !isBusy ? (
      children(order.value)
    ) : (
      <Page forceInset={UNDER_THE_HEADER} style={styles.centred}>
        <SharedStatusBar />
        {RemoteData.isFailure(order) ? (
          <FailureOrderDetail error={order.error} onRefresh={reload} />
        ) : (
          <Spinner size="large" />
        )}
      </Page>
    )}
    <SignatureModal />
  </>
);

const UNDER_THE_HEADER = { top: 'never', bottom: 'always' } as const;

const styles = StyleSheet.create({ centred: { justifyContent: 'center' } });
