import type { SecurityZone } from '@zq/authentication';
import { rootStore } from '@/shared/store/access';
import type { BridgeCall } from './BridgeCall';

/** Returns the security zone to which a page belongs. The page of the hidden one is on no screen. */
export const securityZoneOf = (screen: BridgeCall['route']): SecurityZone => {
  const { visible, hidden } = rootStore().zoneSecuStore;
  return screen ? visible : hidden;
};
