import { useNavigation } from '@react-navigation/native';
import type { Navigation, RouteName } from '@/shared/navigation/routes';
import type { Tunnel } from '../stores/TunnelStore';
import { useTunnelEvents } from './useTunnelEvents';

/** Returns a function that opens a step above the recap, to change one of its choices. */
export const useEditStep = (tunnel: Tunnel) => {
  const navigation = useNavigation<Navigation>();
  const { trackClick } = useTunnelEvents(tunnel);
  return (route: RouteName, changed: string) => {
    // A second press would open the step twice. A change during the sending would not reach the bank.
    if (navigation.isFocused() && !tunnel.sending.isRunning) {
      trackClick('ClickWeroSummary', `clic-sur-${changed}`);
      navigation.push(route);
    }
  };
};
