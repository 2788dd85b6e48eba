import { received } from '../received';
import type { OtherApps } from './types';

/** A browser knows none, unless `__platform.installedApps` names them. */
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
