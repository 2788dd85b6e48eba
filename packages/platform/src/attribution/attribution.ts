/*
 * Forwards each call to the native module `ZQAttribution`, which is looked up anew every time.
 * Without that module, the commands do nothing and both identifiers resolve to null.
 */
import { TurboModuleRegistry, type TurboModule } from 'react-native';
import type { Attribution } from './types';

const sdk = () => TurboModuleRegistry.get<Attribution & TurboModule>('ZQAttribution');

export const attribution: Attribution = {
  trackMeasurementConsent: (isGiven) => sdk()?.trackMeasurementConsent(isGiven),
  trackThirdPartySharing: (sharing) => sdk()?.trackThirdPartySharing(sharing),
  enable: () => sdk()?.enable(),
  disable: () => sdk()?.disable(),
  start: (settings) => sdk()?.start(settings),
  getDeviceId: async () => (await sdk()?.getDeviceId()) ?? null,
  getAdvertisingId: async () => (await sdk()?.getAdvertisingId()) ?? null,
};
