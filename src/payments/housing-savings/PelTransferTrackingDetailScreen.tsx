/*
 * Shows one transfer into a plan and lets the customer cancel it. The id from the route selects an
 * entry of the detail store, and the remote state of that entry decides between the detail, an
 * error with a retry and a skeleton. When the cancellation hook calls back, the loaded detail
 * isn't changed: a local flag hides the button, and the new status goes into the route parameters,
 * from which the header of the screen reads it.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  Button,
  ButtonLabel,
  LabeledText,
  LineSeparator,
  Page,
  RemoteCommonError,
  StyledReverseScrollView,
  Wrapper,
} from '@zq/components';
import { RemoteData, useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { amountOf } from '@/accounts/montant';
import { HTMLInfoMessageTile } from '@/payments/common/orders/HTMLInfoMessageTile';
import { HugeAccountAmount } from '@/payments/common/orders/HugeAccountAmount';
import { BeneficiaryDetailHeader, TransmitterDetail } from '@/payments/common/orders/OrderParties';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Navigation, Routes, ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { formatHour, formatISODate } from './formats';
import type { PelDetailVirement } from './records';
import { usePelAnnulerVirement } from './usePelAnnulerVirement';

type Props = ScreenProps<typeof Routes.PelTransferTrackingDetail>;

/** Detail of a payment into a plan. The customer can cancel the payment for some time. */
export const PelTransferTrackingDetailScreen = observer(({ route, navigation }: Props) => {
  // The hook below runs on every render and needs a string, so missing parameters give an empty id
  // instead of an early return.
  const { idVirement = '' } = route.params ?? {};
  const [payment, reload] = usePelDetailVirement(idVirement);
  return (
    // The open screen can be sent another payment. The new key then clears its state.
    <Page key={idVirement}>
      {RemoteData.isSuccess(payment) ? (
        <Payment payment={payment.value} navigation={navigation} />
      ) : RemoteData.isFailure(payment) ? (
        <Wrapper centered marginVertical>
          <RemoteCommonError onPress={reload} />
        </Wrapper>
      ) : (
        <TransfersSkeletonLoader />
      )}
      <SignatureModal />
    </Page>
  );
});

/**
 * The query must keep the form that the list screen uses when it clears and loads the same store
 * just before it opens this screen.
 */
const usePelDetailVirement = (id: string) =>
  useFocusDataStore(useStores().pelDetailVirementDataStore, (detail) => detail, { b64E_idVirement: id });

const Payment = ({ payment, navigation }: { payment: PelDetailVirement; navigation: Navigation }) => {
  const { montant, messageRejet } = payment;
  // Null if the bank sends no value. The check below compares with null, so an amount of 0 is
  // still shown, while a missing one disappears together with its separator.
  const amount = amountOf(montant);
  // Stands in the component that is mounted only after the detail has loaded, so a skeleton or an
  // error isn't tracked. `useCallback` keeps the function identical between renders, as a new one
  // would run the effect again. `void` drops the promise, because a focus effect may return only a
  // cleanup function.
  useFocusEffect(useCallback(() => void AnalyticsService.trackScreen(Screens.PelTransferTrackingDetail), []));
  return (
    <StyledReverseScrollView>
      <TransmitterDetail
        accountLabel={payment.libelleEmetteur}
        accountNumber={toNumber(payment.numeroEmetteur)}
      />
      <Wrapper kind="large" marginHorizontal style={styles.receiver}>
        <BeneficiaryDetailHeader
          libelleBeneficiaire={payment.libelleBeneficiaire}
          numeroBeneficiaire={toNumber(payment.numeroBeneficiaire)}
        />
      </Wrapper>
      {payment.etat === 'REJ' && messageRejet ? (
        <HTMLInfoMessageTile type="error" message={messageRejet} />
      ) : null}
      <Wrapper marginHorizontal>
        {amount !== null && (
          <>
            <Wrapper kind="regular">
              <HugeAccountAmount amount={amount} currency={montant?.devise ?? ''} />
            </Wrapper>
            <LineSeparator />
          </>
        )}
        <LabeledText label="Quand" text={formatISODate(payment.dateExec)} />
        <LineSeparator />
        <LabeledText label="Motif" text={payment.motif ?? ''} />
      </Wrapper>
      <Cancellation payment={payment} navigation={navigation} />
    </StyledReverseScrollView>
  );
};

/**
 * Gives an empty text for a missing number, so that "N° null" can't appear.
 */
const toNumber = (account?: string | null): string => (account ? `N° ${account}` : '');

const Cancellation = ({ payment, navigation }: { payment: PelDetailVirement; navigation: Navigation }) => {
  // Needed because `payment.annulable` keeps its loaded value after the cancellation. The button
  // would otherwise come back.
  const [isCancelled, setIsCancelled] = useState(false);
  const [cancel, isBusy] = usePelAnnulerVirement(navigation, () => {
    setIsCancelled(true);
    // `setParams` merges, so `idVirement` stays and the key of the page doesn't change. Label and
    // LED are the same as those of "virementsAnnules" in the history.
    navigation.setParams({ status: 'Annulé', statusLedKind: 'inactive' });
  });

  const press = () => {
    // The promise isn't awaited, so the press is tracked at once, whatever becomes of the
    // cancellation.
    void cancel(payment);
    trackClickHere('PelTransferTrackingDetailCanceled');
  };

  // A missing or null `annulable` counts as no.
  if (isCancelled || !payment.annulable) {
    return null;
  }
  // "2026-12-31" and "180000" give "31/12/2026 à 18:00". Both formatters return an empty text for
  // a missing value, and the filter drops it, so a day without a time gives just "31/12/2026".
  const deadline = [formatISODate(payment.dateLimAnnulation), formatHour(payment.heureLimAnnulation)]
    .filter(Boolean)
    .join(' à ');
  // Without a last day only the message is left out. The button depends on `annulable` alone.
  return (
    <>
      {!!payment.dateLimAnnulation && (
        <HTMLInfoMessageTile type="info" message={`Vous pouvez annuler ce virement jusqu'au ${deadline}`} />
      )}
      <Wrapper centered kind="large">
        <Button kind="dark-outline" accessibilityLabel="Annuler le virement" loading={isBusy} onPress={press}>
          <ButtonLabel>Annuler</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
};

/** Moves the tile up, so that it overlaps the band above it. */
const styles = StyleSheet.create({ receiver: { marginTop: -56 } });
