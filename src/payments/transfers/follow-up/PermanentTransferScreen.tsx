/*
 * Loads a permanent transfer, lists its payments in portions and leads to the steps that change or
 * stop it. The page, its steps and the success message work on the shared record of one `refSI`.
 * When the page has focus, the record's `updatedSuccessfully` decides whether a plain visit or a
 * saved change is reported. The signature and the message stand beside `RemoteOrderDetail`, not in
 * it, so they stay mounted while the order is loading or has failed to load.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Page } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { SuccessOrderDetail } from '../components/SuccessOrderDetail';
import { getIntituleTypeOfTransferForDetail } from '../rules/types';
import type { OrderDetail } from '../services/records';
import { getPermanentTransferItems } from './orderRows';
import type { OrderStepProps } from './OrderStep';
import { Payment } from './Payment';
import { PermanentTransferActionDetail } from './PermanentTransferActionDetail';
import { RemoteOrderDetail } from './RemoteOrderDetail';
import { showStopPanel } from './showStopPanel';
import { showSuccessfulModification } from './showSuccessfulModification';
import { useOrder } from './useOrder';
import { useStopViperOrder } from './useOrderEnd';

/** Details of a permanent transfer with its latest payments. The customer can change or stop it. */
export const PermanentTransferScreen = ({ route, navigation }: OrderStepProps) => {
  const { refSI = '' } = route.params ?? {};
  return (
    // The open screen can get another order. The key then replaces the whole content.
    <Page key={refSI}>
      <RemoteOrderDetail refSI={refSI}>
        {(order) => (
          <PermanentTransfer
            {...{ refSI, order }}
            openStep={(step) => navigation.navigate(step, { refSI })}
          />
        )}
      </RemoteOrderDetail>
      <SignatureModal />
      <SuccessfulModification refSI={refSI} />
    </Page>
  );
};

type Props = { refSI: string; order: OrderDetail; openStep: (step: RouteName) => void };

/**
 * An observer, because `useTrackedArrival` reads the record's observable flag while this component
 * renders.
 */
const PermanentTransfer = observer(({ refSI, order, openStep }: Props) => {
  const { statut, indicateurAnnulable, typeVirement } = order;
  const status = customSlugify(statut);
  // Lives only as long as this content. If the order is cleared and the loader takes its place,
  // the list starts again with the first portion.
  const [paymentCount, setPaymentCount] = useState(PAYMENTS_AT_ONCE);
  // `isLoading` is passed down to the stop button, which shows the progress.
  const [stopViperOrder, isLoading] = useStopViperOrder(refSI, order);
  const { modifiable } = useOrder(refSI);
  useTrackedArrival(refSI, order);

  const track = (action: string) =>
    trackClickHere('ActionOnDetailTransfer', {
      action,
      type: customSlugify(getIntituleTypeOfTransferForDetail(typeVirement)),
      status,
    });

  // Returns a handler and does nothing yet, so its result can be passed directly as a press
  // callback. The press is tracked first, then the step opens.
  const edit = (action: string, step: RouteName) => () => {
    track(action);
    openStep(step);
  };

  const editStartDate = () => {
    // Starts loading the days that the bank allows, because the step needs them.
    modifiable.getData();
    // `edit` only builds the handler, so the second pair of parentheses is needed to run it.
    edit('modifier-date-debut', Routes.UpdatePermanentTransferStartDate)();
  };

  // Only opens the panel. The order is stopped from `onValidate`, so the tracked `arreter` counts
  // presses on the button, not confirmed stops.
  const askToStop = () => {
    track('arreter');
    showStopPanel({ status, onValidate: () => void stopViperOrder() });
  };

  const payments = order.payments ?? [];
  // With 10 payments the count goes 4, 8, 12. At 12 the list is whole, `slice` gives the 10 there
  // are, and the next press goes back to 4. With 4 payments or fewer there is no button to press.
  const isWhole = paymentCount >= payments.length;
  // The amount gets an edit handler only if `indicateurAnnulable` is set. The other handlers are
  // handed to `getPermanentTransferItems` in any case, together with the order.
  return (
    <SuccessOrderDetail
      isFolder
      orderDetailData={order}
      transferItems={getPermanentTransferItems(order, {
        handleEditStartDate: editStartDate,
        handleEditEndDate: edit('modifier-date-fin', Routes.UpdatePermanentTransferEndDateOptions),
        handleEditPeriodicity: edit('modifier-periodicite', Routes.UpdatePermanentTransferPeriodicity),
        handleEditReason: edit('modifier-motif', Routes.UpdateTransferReason),
        handleEditReference: edit('modifier-reference', Routes.UpdateTransferReason),
      })}
      onEditAmount={indicateurAnnulable ? () => openStep(Routes.UpdateTransferAmount) : undefined}
      paymentsToDisplay={payments.slice(0, paymentCount)}
      renderItem={({ item }) => <Payment {...item} />}
      footer={
        <PermanentTransferActionDetail
          order={order}
          isLoading={isLoading}
          showMoreLessWording={isWhole ? 'Afficher moins' : 'Afficher plus'}
          onShowMoreLess={
            payments.length > PAYMENTS_AT_ONCE
              ? () => setPaymentCount(isWhole ? PAYMENTS_AT_ONCE : paymentCount + PAYMENTS_AT_ONCE)
              : undefined
          }
          onCancellationViperPress={askToStop}
        />
      }
    />
  );
});

/**
 * Reports the visit to analytics, unless the page confirms a saved change. That message has its own event.
 */
const useTrackedArrival = (refSI: string, { statut }: OrderDetail) => {
  // The flag is read during the render, so a component that uses this hook has to be an observer
  // to notice its change.
  const { updatedSuccessfully } = useOrder(refSI);

  // The callback changes with the status and the flag, so the effect also runs again when one of
  // them changes while the page has focus, not just on arrival.
  useFocusEffect(
    useCallback(() => {
      if (!updatedSuccessfully) {
        void AnalyticsService.trackScreen('SuccessOrderDetail', {
          type: 'permanent',
          status: customSlugify(statut),
        });
      }
    }, [statut, updatedSuccessfully]),
  );
};

/** Confirms a change that was just saved, even while the order is still loading. */
const SuccessfulModification = observer(({ refSI }: { refSI: string }) => {
  // The setter is an arrow function stored on the record, so it is the same at each render. The
  // cleanup below therefore runs when the page closes and not after every render, which would drop
  // the flag before the message is shown.
  const { updatedSuccessfully, setUpdatedSuccessfullyValue } = useOrder(refSI);
  // A message that wasn't shown before the page closed must not appear at a later visit.
  useEffect(() => () => setUpdatedSuccessfullyValue(false), [setUpdatedSuccessfullyValue]);

  // The flag can be set while a step still covers this page. The focus effect holds the message
  // back until the customer is here again.
  useFocusEffect(
    useCallback(() => {
      if (updatedSuccessfully) {
        void AnalyticsService.trackScreen('VupriPermanentTransferSuccessfulModification');
        // The flag is cleared by the message's callback, not here, so that showing and clearing
        // stay tied together.
        showSuccessfulModification(() => setUpdatedSuccessfullyValue(false));
      }
    }, [setUpdatedSuccessfullyValue, updatedSuccessfully]),
  );
  // Draws nothing itself. It is a component so that it can observe the flag and keep its effects
  // without a loaded order.
  return null;
});

/**
 * First portion, size of each further one, and the number above which the button appears.
 */
const PAYMENTS_AT_ONCE = 4;
