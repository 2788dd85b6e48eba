import { useNavigation } from '@react-navigation/native';
import type { Navigation, RouteName } from '@/shared/navigation/routes';
import type { Tunnel } from '../stores/TunnelStore';
import { useTunnelEvents } from './useTunnelEvents';

/** A step that changes what the recap shows opens above it, and leads back to it. */
export const useEditStep = (tunnel: Tunnel) => {
  const navigation = useNavigation<Navigation>();
  const { trackClick } = useTunnelEvents(tunnel);
  return (route: RouteName, changed: string) => {
    // A second press would open the step twice, and a change now would not be what is being sent.
    if (navigation.isFocused() && !tunnel.sending.isRunning) {
      trackClick('ClickWeroSummary', `clic-sur-${changed}`);
      navigation.push(route);
    }
  };
};
