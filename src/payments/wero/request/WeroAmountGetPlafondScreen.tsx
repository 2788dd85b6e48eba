import { useFocusEffect } from '@react-navigation/native';
import { showInfoModal } from '@zq/components';
import { RemoteData, useFocusDataStore } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { useKeptOnceLoaded } from '@/payments/common/useKeptOnceLoaded';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { AmountItem } from '../components/AmountItem';
import { RemotePart } from '../components/RemotePart';
import { TunnelPage } from '../components/TunnelPage';
import { readCeiling } from '../readCeiling';
import { personOf, wayOf } from '../stepEvent';
import { sendTrackClick } from '../tracking';
import { useStepEvent } from '../useStepEvent';
import { RequestGate } from './RequestGate';

const TITLE = 'Quel montant ?';

/** Highest amount in euros, even if the bank allows more. */
const LARGEST = 1000;

/** Step for the amount of a request. */
export const WeroAmountGetPlafondScreen = ({ navigation }: { navigation: Navigation }) => {
  const { weroGetPlafondDemandeDataStore } = useStores();
  // Loads the ceiling while `RequestGate` asks whether the customer may ask for money at all.
  useFocusEffect(
    useCallback(() => void weroGetPlafondDemandeDataStore.getData(), [weroGetPlafondDemandeDataStore]),
  );
  return (
    <RequestGate title={TITLE}>
      <WeroAmountRequestScreen navigation={navigation} />
    </RequestGate>
  );
};

const WeroAmountRequestScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { weroGeneratingQrCodeDataStore, weroGetPlafondDemandeDataStore, weroRequestStore, weroStore } =
    useStores();
  const [newest, refresh] = useFocusDataStore(weroGetPlafondDemandeDataStore, ({ donnees }) =>
    readCeiling(donnees),
  );
  const ceiling = useKeptOnceLoaded(newest);
  useStepEvent('WeroAmounts', weroRequestStore.transmitter);

  // If the early load of the ceiling has failed, tries once more before the customer sees the failure.
  const isAskedInVain = useRef(RemoteData.isFailure(ceiling));
  useLayoutEffect(() => {
    if (isAskedInVain.current) {
      isAskedInVain.current = false;
      refresh();
    }
  }, [refresh]);

  const submit = (amount: string, limit: number) => {
    sendTrackClick('ClickWeroAmount', {
      eventName: 'clic-sur-continuer',
      ...personOf(weroRequestStore.transmitter),
      ...wayOf(weroStore),
    });
    if (Number(amount) > limit) {
      showInfoModal({
        message: 'Vous avez dépassé le montant maximum autorisé sur Wero',
        primaryButton: { text: 'J’ai compris' },
      });
    } else {
      // Clears the QR code of an earlier request for the same amount, because it may have been paid since.
      weroGeneratingQrCodeDataStore.clear();
      weroRequestStore.setItems({ amount }, navigation.navigate);
    }
  };

  return (
    <TunnelPage title={TITLE}>
      <RemotePart data={ceiling} onRetry={refresh}>
        {(limit) => (
          <AmountItem
            amount={weroRequestStore.amount ?? ''}
            transferLimit={LARGEST}
            onSubmitAmount={(amount) => submit(amount, limit)}
          />
        )}
      </RemotePart>
    </TunnelPage>
  );
});
