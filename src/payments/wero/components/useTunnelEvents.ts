/*
 * Binds the tracking functions to one tunnel, so that callers pass only the screen or the click.
 * The person and the amount come from the tunnel, the rest from the Wero store.
 */
import { useMemo } from 'react';
import type { ClickKey, ScreenKey } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { personOf, wayOf } from '../stepEvent';
import type { Tunnel } from '../stores/TunnelStore';
import { sendTrackClick, sendTrackScreen } from '../tracking';

/**
 * Returns the functions that report events of the recap and the success page, with the choices of the tunnel.
 */
export const useTunnelEvents = (tunnel: Tunnel) => {
  const { weroStore } = useStores();
  // Keeps the same functions between renders. Focus effects depend on them and would otherwise run
  // again after each render.
  return useMemo(() => {
    // Read when an event is sent, not when the hook runs, so later changes to the choices are
    // included.
    const readChoices = () => ({
      ...personOf(tunnel.person),
      montant: tunnel.amount,
      ...wayOf(weroStore),
    });
    return {
      trackScreen: (screen: ScreenKey) => sendTrackScreen(screen, readChoices()),
      trackClick: (click: ClickKey, eventName: string) =>
        sendTrackClick(click, { eventName, ...readChoices() }),
      // Events of the dialog leave out the person and the amount.
      trackPopin: () => sendTrackScreen('WeroPopin', { eventName: 'popin-abandon', ...wayOf(weroStore) }),
      trackPopinClick: (eventName: string) =>
        sendTrackClick('ClickWeroPopin', { eventName: `popin-abandon::${eventName}`, ...wayOf(weroStore) }),
    };
  }, [tunnel, weroStore]);
};
