/*
 * Shows a QR code for a given account and amount, and guards the way out. The screen checks its
 * parameters first and hands over to the hub without them. `Request` then loads the code, shows it
 * with the name and the amount, and asks for confirmation before it leaves, since closing discards
 * the code. If the answer holds no image, `MissingCode` offers another attempt.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  ImportantParagraph,
  Page,
  Paragraph,
  SharedStatusBar,
  StyledReverseScrollView,
  Userpic,
  Wrapper,
  showDialogModal,
} from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { RemotePart } from '../components/RemotePart';
import { sendTrackClick, sendTrackScreen } from '../tracking';
import { BorderedBox } from './BorderedBox';
import { GiveWayToHub } from './GiveWayToHub';
import { useWeroGeneratingQrCode } from './useWeroGeneratingQrCode';
import { WeroQrCodeComponent } from './WeroQrCodeComponent';

type Props = ScreenProps<typeof Routes.WeroGeneratedQrCode>;

/** Request of money as a QR code, which the payer scans on the customer's phone. */
export const WeroGeneratingQrCodeScreen = ({ route, navigation }: Props) => {
  // `params` can be missing altogether. An empty string counts as missing too, so the customer is
  // sent to the hub.
  const { idEpiMoyenPaiement, amount } = route.params ?? {};
  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      {idEpiMoyenPaiement && amount ? (
        <Request idEpiMoyenPaiement={idEpiMoyenPaiement} amount={amount} navigation={navigation} />
      ) : (
        <GiveWayToHub />
      )}
    </Page>
  );
};

type RequestProps = { idEpiMoyenPaiement: string; amount: string } & Pick<Props, 'navigation'>;

/**
 * A component of its own, so that the loading hook runs with both values present. As an observer
 * it renders again when the entry type in the store changes.
 */
const Request = observer(({ idEpiMoyenPaiement, amount, navigation }: RequestProps) => {
  const rootStore = useStores();
  const { useCaseEntryTracking } = rootStore.weroStore;
  // `retry` serves two cases: a failed load, through `RemotePart`, and a load that succeeded
  // without an image, through `MissingCode`.
  const [code, retry] = useWeroGeneratingQrCode(idEpiMoyenPaiement, amount);
  const event = { montant: amount, useCaseEntryTracking };

  // Depends on the two plain values and not on `event`, which is a new object at each render and
  // would send the screen event again each time.
  useFocusEffect(
    useCallback(
      () => sendTrackScreen('WeroGenerateQrCode', { montant: amount, useCaseEntryTracking }),
      [amount, useCaseEntryTracking],
    ),
  );

  const leave = () => {
    // Leaves before the code is cleared. Otherwise this screen would load another one.
    navigation.navigate(Routes.WeroHub);
    // Both stores are emptied, the request and its code, so that the next request doesn't start
    // from this one.
    rootStore.weroRequestStore.clear();
    rootStore.weroGeneratingQrCodeDataStore.clear();
  };
  // Doesn't leave by itself. It records the click and opens a dialog, and `leave` runs when the
  // customer confirms there.
  const close = () => {
    // Returns a handler, so the name can be bound now and the event sent at the press. That is why
    // the confirm button calls the result at once, while the other button receives it as it is.
    const click = (button: string) => () =>
      sendTrackClick('ClickWeroGenerateQrCode', {
        ...event,
        eventName: `popin-quitter-qr-code::clic-sur-un-${button}`,
      });
    sendTrackClick('ClickWeroGenerateQrCodeSuccess', { ...event, eventName: 'clic-sur-un-fermer' });
    showDialogModal({
      message:
        'Votre destinataire a-t-il bien scanné le QR code Wero?\nLe QR code Wero est généré de manière unique pour chaque demande. une fois la page fermée, vous ne pourrez plus le récupérer.',
      onTrackEventShowModal: () => sendTrackScreen('WeroQrCodePopin', event),
      primaryButton: {
        text: 'Confirmer',
        // The click is recorded before `leave` empties the stores.
        onPress: () => {
          click('jai-compris')();
          leave();
        },
      },
      secondaryButton: { text: 'Revenir au QR code', onPress: click('revoir-le-qr-code') },
    });
  };

  return (
    <StyledReverseScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <RemotePart data={code} onRetry={retry}>
        {({ dataUri, displayName }) => (
          <>
            <Paragraph kind="semiTitle" centered>
              À présenter à votre destinataire Wero
            </Paragraph>
            {dataUri ? <WeroQrCodeComponent dataUri={dataUri} /> : <MissingCode onRetry={retry} />}
            <BorderedBox>
              <View style={styles.name}>
                <Userpic name={displayName} size={40} radius={20} colorize />
                <ImportantParagraph kind="semi" centered style={styles.shrinking}>
                  {displayName}
                </ImportantParagraph>
              </View>
            </BorderedBox>
            <Paragraph kind="semiTitle">Vous demande</Paragraph>
            <BorderedBox>
              <Paragraph kind="extraBold" centered>
                {`${amount} €`}
              </Paragraph>
            </BorderedBox>
            <Wrapper centered marginVertical>
              <Button accessibilityLabel="Fermer" onPress={close}>
                <ButtonLabel>Fermer</ButtonLabel>
              </Button>
            </Wrapper>
          </>
        )}
      </RemotePart>
    </StyledReverseScrollView>
  );
});

/**
 * Stands in for the image when the answer has arrived without one. It draws nothing and opens a
 * dialog instead, while the name and the amount around it stay visible.
 */
const MissingCode = ({ onRetry }: { onRetry: () => void }) => {
  // Tied to focus, so the dialog comes up again when the customer returns to the screen and the
  // image is still missing.
  useFocusEffect(
    useCallback(
      () =>
        showDialogModal({
          message: "Un problème est survenu. l'opération n'a pas pu être réalisée.",
          primaryButton: { text: 'Réessayer', onPress: onRetry },
        }),
      [onRetry],
    ),
  );
  return null;
};

/**
 * `shrinking` lets a long name wrap within the row instead of pushing past the edge of the box.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  shrinking: { flexShrink: 1 },
});
