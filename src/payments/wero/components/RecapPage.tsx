import { useFocusEffect } from '@react-navigation/native';
import { Button, ButtonLabel } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Routes } from '@/shared/navigation/routes';
import type { Tunnel } from '../stores/TunnelStore';
import { leaveTunnelFor } from '../tunnelStack';
import { TunnelPage } from './TunnelPage';
import { useAbandonRecap } from './useAbandonRecap';
import { useTunnelEvents } from './useTunnelEvents';

type Props = {
  tunnel: Tunnel;
  /** Parts of the recap that show the choices. */
  children: ReactNode;
  button: string;
  /** Names of the two buttons for screen readers. */
  labels: { button: string; abandon: string };
  onPress: () => void;
};

/** Last step of a tunnel. It shows all choices before the order is sent. */
export const RecapPage = observer(({ tunnel, children, button, labels, onPress }: Props) => {
  const { trackScreen } = useTunnelEvents(tunnel);
  const abandon = useAbandonRecap(tunnel);
  const { isRunning } = tunnel.sending;
  const isEmpty = tunnel.amount === null;

  useFocusEffect(
    useCallback(() => {
      // The success page clears the choices while it closes. This page is already rendered then, so `isEmpty`
      // is outdated.
      if (isEmpty || tunnel.amount === null) {
        // The order was sent, or a reload of the page has cleared the choices.
        leaveTunnelFor(Routes.WeroHub);
      } else {
        trackScreen('WeroSummaries');
      }
    }, [isEmpty, tunnel, trackScreen]),
  );

  return (
    <TunnelPage title="Récapitulatif">
      <View style={styles.choices}>{children}</View>
      <View style={styles.buttons}>
        <Button accessibilityLabel={labels.button} loading={isRunning} onPress={onPress}>
          <ButtonLabel>{button}</ButtonLabel>
        </Button>
        <Button
          kind="dark-outline"
          accessibilityLabel={labels.abandon}
          disabled={isRunning}
          onPress={abandon}
        >
          <ButtonLabel>Abandonner</ButtonLabel>
        </Button>
      </View>
    </TunnelPage>
  );
});

const styles = StyleSheet.create({
  choices: { gap: 24 },
  buttons: { alignItems: 'center', gap: 8, marginTop: 32 },
});
