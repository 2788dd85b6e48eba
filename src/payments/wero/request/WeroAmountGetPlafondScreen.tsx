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

/** Whatever the bank allows, nobody asks for more at once. */
const LARGEST = 1000;

/** How much the customer asks for. */
export const WeroAmountGetPlafondScreen = ({ navigation }: { navigation: Navigation }) => {
  const { weroGetPlafondDemandeDataStore } = useStores();
  // Beside the question whether they may ask at all.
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

  // What was asked ahead in vain is asked again, once, before anybody reads of it.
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
      // A code that was shown for the same amount may have been paid since.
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
