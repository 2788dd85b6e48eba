import { showDialogModal } from '@zq/components';
import { Routes } from '@/shared/navigation/routes';
import type { Tunnel } from '../stores/TunnelStore';
import { leaveTunnelFor } from '../tunnelStack';
import { useTunnelEvents } from './useTunnelEvents';

/**
 * Returns a function that asks whether the customer wants to leave the recap. If so, it clears this tunnel,
 * but not the other one.
 */
export const useAbandonRecap = (tunnel: Tunnel) => {
  const { trackClick, trackPopin, trackPopinClick } = useTunnelEvents(tunnel);
  return () => {
    trackClick('ClickWeroSummary', 'clic-sur-abandonner');
    showDialogModal({
      message: 'Voulez-vous vraiment abandonner la saisie de votre opération Wero ?',
      onTrackEventShowModal: trackPopin,
      primaryButton: {
        text: 'Abandonner',
        onPress: () => {
          trackPopinClick('clic-sur-abandonner-la-saisie');
          leaveTunnelFor(Routes.WeroHub);
          tunnel.clear();
        },
      },
      secondaryButton: {
        text: 'Revenir à la saisie',
        onPress: () => trackPopinClick('clic-sur-revenir-a-la-saisie'),
      },
    });
  };
};
