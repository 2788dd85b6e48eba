import * as Device from 'expo-device';
import { requireOptionalNativeModule } from 'expo';
import type { DeviceDescription } from './types';

type NativeProtection = { getEnrolledLevelAsync: () => Promise<number> };

const isProtected = async (): Promise<boolean | null> => {
  const protection = requireOptionalNativeModule<NativeProtection>('ExpoLocalAuthentication');
  return protection ? (await protection.getEnrolledLevelAsync()) > 0 : null;
};

export const describeDevice = async (): Promise<DeviceDescription> => ({
  architectures: Device.supportedCpuArchitectures ?? [],
  manufacturer: Device.manufacturer,
  brand: Device.brand,
  name: Device.deviceName,
  isProtected: await isProtected(),
});
