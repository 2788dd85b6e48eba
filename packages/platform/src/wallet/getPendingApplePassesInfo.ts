import { Platform, TurboModuleRegistry, type TurboModule } from 'react-native';
import type { ApplePassInfo } from './types';

type ApplePass = TurboModule & {
  getPendingApplePassesInfo: (passSerialNumber?: string) => Promise<ApplePassInfo[] | null | undefined>;
};

/** Returns the passes that wait for their activation: the one with this number, or all of them. */
export const getPendingApplePassesInfo = async (
  passSerialNumber?: string,
): Promise<ApplePassInfo[] | null | undefined> => {
  if (Platform.OS !== 'ios') {
    throw new Error('ApplePass native module only works on iOS');
  }
  const native = TurboModuleRegistry.get<ApplePass>('ApplePass');
  if (!native) {
    throw new Error('ApplePass native module not linked ?');
  }
  return native.getPendingApplePassesInfo(passSerialNumber);
};
