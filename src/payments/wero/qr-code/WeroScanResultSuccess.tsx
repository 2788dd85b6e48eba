/*
 * Turns a decoded code into the start of a payment or a request. The code's action selects the
 * content, and the use case decides whether a new tunnel begins or the one under way goes on. The
 * buttons put the code's owner into the transfer or the request store, whose `setItems` also
 * receives `navigate`. A refusal goes through a dialog before the tunnel is reset.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { Paragraph, Userpic, showDialogModal } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StackNavigation } from '@/payments/common/navigation';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import type { ScannedCode } from '../services/records';
import { sendTrackClick, sendTrackScreen } from '../tracking';
import { closeSteps, leaveTunnelFor, REQUEST_STEPS, SEND_STEPS } from '../tunnelStack';
import { BorderedBox } from './BorderedBox';
import { readAmount, toPerson, type ScanUseCase } from './scannedCode';
import { WeroSendMoney } from './WeroSendMoney';
import { WeroShareContact } from './WeroShareContact';

type Props = { data: ScannedCode; useCase: ScanUseCase };

/** Content of a scanned QR code: its owner, what they ask for, and the buttons to go on. */
export const WeroScanResultSuccess = observer(({ data, useCase }: Props) => {
  const { shareUrlDecode: code } = data;
  const { action } = code;
  const navigation = useNavigation<Navigation & StackNavigation>();
  const rootStore = useStores();
  const { weroStore, weroTransferStore, weroRequestStore } = rootStore;
  const { useCaseEntryTracking } = weroStore;

  // Runs at each focus, and again if the action or the entry changes while the page has focus.
  useFocusEffect(
    useCallback(() => {
      weroStore.setActionQrCode(action);
      sendTrackScreen('WeroQrCode', { useCaseEntryTracking, actionQrCode: action });
    }, [weroStore, action, useCaseEntryTracking]),
  );

  const track = (button: string) =>
    sendTrackClick('ClickWeroQrCode', {
      eventName: `clic-sur-${button}`,
      useCaseEntryTracking,
      actionQrCode: action,
    });

  /** Clears an older payment or request. Its amount was meant for another person. */
  const begin = (store: typeof weroTransferStore | typeof weroRequestStore, steps: readonly string[]) => {
    // In the other two use cases the scan adds a person to a tunnel under way, so its steps and
    // choices have to stay.
    if (useCase === 'SCAN') {
      closeSteps(navigation, steps);
      // Must come before `setItems`, or it would erase the person and the amount just stored.
      store.clear();
    }
  };
  const send = () => {
    // A 'SCAN' of a code that asks for money reports 'accepter', and one of a contact 'envoyer'.
    // Inside a tunnel the button confirms a person, hence 'confirmer'.
    track(useCase === 'SCAN' ? (action === 'SEND_MONEY' ? 'accepter' : 'envoyer') : 'confirmer');
    begin(weroTransferStore, SEND_STEPS);
    // The text '1250' is read as 12.5 and stored as '12.5'. A null has to stay null, because
    // `String(null)` would store the text 'null'.
    const amount = readAmount(code);
    weroTransferStore.setItems(
      { beneficiary: toPerson(code), amount: amount === null ? null : String(amount) },
      navigation.navigate,
    );
  };
  const request = () => {
    track(useCase === 'SCAN' ? 'demander' : 'confirmer');
    begin(weroRequestStore, REQUEST_STEPS);
    weroRequestStore.setItems({ transmitter: toPerson(code) }, navigation.navigate);
  };
  const refuse = () => {
    track('refuser');
    showDialogModal({
      message: 'Voulez-vous vraiment abandonner la saisie de votre opération Wero ?',
      onTrackEventShowModal: () => sendTrackScreen('WeroHeaderPopin', { eventName: 'popin-abandon' }),
      primaryButton: {
        text: 'Abandonner',
        // The choices are given up here, after the confirmation, and not when the dialog opens. So
        // the customer can still return to them.
        onPress: () => {
          rootStore.resetTunnelWero();
          leaveTunnelFor(Routes.WeroHub);
        },
      },
      secondaryButton: { text: 'Revenir à la saisie' },
    });
  };

  return (
    <View style={styles.column}>
      <BorderedBox>
        <Userpic name={code.displayName} size={40} radius={20} colorize />
        <Paragraph kind="large" centered>
          {code.displayName}
        </Paragraph>
      </BorderedBox>
      {action === 'SEND_MONEY' && <WeroSendMoney infoScan={data} onSend={send} onAbort={refuse} />}
      {action === 'SHARE_CONTACT' && <WeroShareContact useCase={useCase} onSend={send} onRequest={request} />}
    </View>
  );
});

const styles = StyleSheet.create({ column: { gap: 16 } });
