/*
 * Gathers what the phone tells about itself and the application, with null or an empty list for
 * values it doesn't give.
 */
import { requireOptionalNativeModule } from 'expo';
import { applicationName } from 'expo-application';
import * as Device from 'expo-device';
import type { DeviceDescription } from './types';

type NativeProtection = { getEnrolledLevelAsync: () => Promise<number> };

/** True if a PIN, a pattern or biometrics protect the device. Null if this is unknown. */
const isProtected = async (): Promise<boolean | null> => {
  const protection = requireOptionalNativeModule<NativeProtection>('ExpoLocalAuthentication');
  // A missing module and a failed call both end as undefined, and so as null. Only a level that
  // was really read gives an answer: 0 is false, 1 is true.
  const level = await protection?.getEnrolledLevelAsync().catch(() => undefined);
  return level === undefined ? null : level > 0;
};

export const describeDevice = async (): Promise<DeviceDescription> => ({
  architectures: Device.supportedCpuArchitectures ?? [],
  manufacturer: Device.manufacturer,
  brand: Device.brand,
  name: Device.deviceName,
  modelId: (Device.modelId as string | null) ?? null,
  applicationName,
  isProtected: await isProtected(),
});
