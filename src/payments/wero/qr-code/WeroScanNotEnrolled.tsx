/*
 * Asks a customer who scanned a code before activating Wero to enrol or to give up. Each button
 * sends its click event and then hands control to a callback of the parent, which decides where to
 * go.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Button, ButtonLabel, Icon, Paragraph, Title } from '@zq/components';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/shared/store/access';
import { sendTrackClick, sendTrackScreen } from '../tracking';
import { SCANNED } from './ScanAdvice';

type Props = { onEnroll: () => void; onAbort: () => void };

export const WeroScanNotEnrolled = ({ onEnroll, onAbort }: Props) => {
  const { weroStore } = useStores();
  // Reads the entry from the store when the effect runs, not at render. So the event carries the
  // value that a component placed earlier in the page has stored in its own focus effect.
  useFocusEffect(
    useCallback(
      () =>
        sendTrackScreen('WeroQrCodeNotEnrolled', { useCaseEntryTracking: weroStore.useCaseEntryTracking }),
      [weroStore],
    ),
  );
  // Builds the handler of a button. The click is tracked before `go`, which may leave the page:
  // 'abandonner' sends 'clic-sur-abandonner', then calls `onAbort`.
  const press = (button: string, go: () => void) => () => {
    sendTrackClick('ClickWeroQrCodeNotEnrolled', { eventName: `clic-sur-${button}` });
    go();
  };
  return (
    <View style={styles.column}>
      <Icon name="ico_messageValidationIcon" size={64} />
      <Title kind="secondary" centered>
        {SCANNED}
      </Title>
      <Paragraph centered>
        Pour envoyer ou demander de l’argent à votre destinataire, vous devez activer le service Wero.
      </Paragraph>
      <Paragraph centered>C’est gratuit et l’activation ne prend que quelques secondes !</Paragraph>
      <Button accessibilityLabel="Découvrir Wero" onPress={press('decouvrir-wero', onEnroll)}>
        <ButtonLabel>Découvrir Wero</ButtonLabel>
      </Button>
      <Button kind="dark-outline" accessibilityLabel="Abandonner" onPress={press('abandonner', onAbort)}>
        <ButtonLabel>Abandonner</ButtonLabel>
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 16, marginTop: 24 } });
