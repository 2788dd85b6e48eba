import { Page, Spinner } from '@zq/components';
import { RemoteData, useFocusDataStore, type ServerAnswer, type DataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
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
  /** Asks also between which days the next payment can be moved. */
  isAboutNextDay?: boolean;
  /** A press on a choice carries it out, and meanwhile there is nothing to choose. */
  isList?: boolean;
  children: (
    order: ModifiableOrder,
    update: (changed: Partial<OrderChange>) => void,
    isLoading: boolean,
  ) => ReactNode;
};

/**
 * A step that changes an order, and has that signed over itself. It begins with what the bank has: while a change from
 * another step is on its way there, it waits.
 */
export const OrderStep = observer(({ route, isAboutNextDay, isList, children }: Props) => {
  const { refSI = '' } = route.params ?? {};
  const { detail, modifiable, change } = useOrder(refSI);
  const source: DataStore<void, ServerAnswer<ModifiableOrder>> = isAboutNextDay ? modifiable : detail;
  const [order, reload] = useFocusDataStore(
    source,
    ({ donnees }) => donnees,
    undefined,
    !useIsWaiting(change),
  );
  const { isLoading, updatePermanentTransfer } = useUpdatePermanentTransfer(refSI);
  return (
    <>
      {RemoteData.isSuccess(order) && !(isList && isLoading) ? (
        children(order.value, (changed) => void updatePermanentTransfer(order.value, changed), isLoading)
      ) : (
        <Page forceInset={UNDER_THE_HEADER} style={styles.centred}>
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

const UNDER_THE_HEADER = { top: 'never', bottom: 'always' } as const;

const styles = StyleSheet.create({ centred: { justifyContent: 'center' } });
