import { received } from '../received';
import type { InAppUpdates } from './types';

/** A browser has no store, unless a journey brings one. */
export const createInAppUpdates = (_isDebug: boolean): InAppUpdates => ({
  checkNeedsUpdate: async ({ curVersion }) =>
    received.storeOffer ?? { shouldUpdate: false, storeVersion: curVersion },
  startUpdate: async () => {},
  addIntentSelectionListener: () => {},
});
