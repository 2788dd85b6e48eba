import { BETWEEN_THE_BARS, Page, Spinner } from '@zq/components';
import { RemoteData, useFocusDataStore, type ServerAnswer, type DataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useIsWaiting } from '@/payments/common/useChange';
import { SignatureModal } from '@/security/signature/SignatureModal';
import type { Navigation } from '@/shared/navigation/routes';
import { FailureOrderDetail } from '../components/FailureOrderDetail';
import type { ModifiableOrder } from '../services/records';
import type { OrderChange } from './unchangedOrder';
import { useOrder } from './useOrder';
import { useUpdatePermanentTransfer } from './useUpdatePermanentTransfer';

export type OrderStepProps = { route: { params?: { refSI?: string } }; navigation: Navigation };

type Props = OrderStepProps & {
  /** Loads the days to which the next payment can be moved, too. */
  isAboutNextDay?: boolean;
  /**
   * True for a list of choices. A press changes the order at once, and meanwhile a spinner replaces the list.
   */
  isList?: boolean;
  children: (
    order: ModifiableOrder,
    update: (changed: Partial<OrderChange>) => void,
    isLoading: boolean,
  ) => ReactNode;
};

/**
 * Step that changes an order, with the signature shown over it. While a change from another step is on its
 * way to the bank, this one waits, so that it begins with the bank's newest values.
 */
export const OrderStep = observer(({ route, isAboutNextDay, isList, children }: Props) => {
  const { refSI = '' } = route.params ?? {};
  const { detail, modifiable, change, forget } = useOrder(refSI);
  const source: DataStore<void, ServerAnswer<ModifiableOrder>> = isAboutNextDay ? modifiable : detail;
  const [order, reload] = useFocusDataStore(
    source,
    ({ donnees }) => donnees,
    undefined,
    !useIsWaiting(change),
  );
  const { isLoading, updatePermanentTransfer } = useUpdatePermanentTransfer(refSI);
  const isFailure = RemoteData.isFailure(order);
  // The load fails if the order has ended meanwhile. The page below then has to read the order again.
  useEffect(() => (isFailure ? forget : undefined), [forget, isFailure]);
  return (
    <>
      {RemoteData.isSuccess(order) && !(isList && isLoading) ? (
        children(order.value, (changed) => void updatePermanentTransfer(order.value, changed), isLoading)
      ) : (
        <Page forceInset={BETWEEN_THE_BARS} style={styles.centred}>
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
});

const styles = StyleSheet.create({ centred: { justifyContent: 'center' } });
