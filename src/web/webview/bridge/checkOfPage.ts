import type { Check } from '@zq/authentication';
import { rootStore } from '@/shared/store/access';
import type { BridgeCall } from './BridgeCall';

/** Returns the bank's check that a page can end. Only the page of the hidden one isn't on a screen. */
export const checkOfPage = (screen: BridgeCall['route']): Check => {
  const { visible, hidden } = rootStore().zoneSecuStore;
  return screen ? visible : hidden;
};
