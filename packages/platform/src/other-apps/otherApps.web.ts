import { received } from '../received';
import type { OtherApps } from './types';

/**
 * Other applications for browsers, which can't see any. `__platform.installedApps` names those that count as
 * installed.
 */
export const otherApps: OtherApps = {
  isInstalled: async (packageId) => received.installedApps?.includes(packageId) ?? false,
  open: async (packageId) => {
    const isInstalled = received.installedApps?.includes(packageId) ?? false;
    if (isInstalled) {
      received.openedLinks.push(`app:${packageId}`);
    }
    return isInstalled;
  },
};
