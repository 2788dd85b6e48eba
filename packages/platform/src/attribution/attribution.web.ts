import { received } from '../received';
import type { Attribution } from './types';

const note =
  (name: string) =>
  (...values: unknown[]): void =>
    void received.attribution.push([name, ...values]);

/** Stand-in for browsers. Records all calls in `__platform`, in their order. */
export const attribution: Attribution = {
  trackMeasurementConsent: note('trackMeasurementConsent'),
  trackThirdPartySharing: note('trackThirdPartySharing'),
  enable: note('enable'),
  disable: note('disable'),
  start: note('start'),
  getDeviceId: async () => null,
  getAdvertisingId: async () => null,
};
