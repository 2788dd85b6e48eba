import { received } from '../received';
import type { InAppUpdates } from './types';

/** Reports a new version only if a journey has put one into `__platform`, because browsers have no store. */
export const createInAppUpdates = (_isDebug: boolean): InAppUpdates => ({
  checkNeedsUpdate: async ({ curVersion }) =>
    received.storeOffer ?? { shouldUpdate: false, storeVersion: curVersion },
  startUpdate: async () => {},
  addIntentSelectionListener: () => {},
});
