import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { OtherApps } from './types';

type Native = TurboModule & OtherApps;

/** Returns the native module. Rejects if the build has none. */
const native = async (): Promise<Native> => TurboModuleRegistry.getEnforcing<Native>('OtherApps');

export const otherApps: OtherApps = {
  isInstalled: async (packageId) => (await native()).isInstalled(packageId),
  open: async (packageId) => (await native()).open(packageId),
};
