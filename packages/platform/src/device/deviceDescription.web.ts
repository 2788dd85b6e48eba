import type { DeviceDescription } from './types';

/** A browser keeps to itself what it runs on. */
export const describeDevice = async (): Promise<DeviceDescription> => ({
  architectures: [],
  manufacturer: null,
  brand: null,
  name: null,
  isProtected: null,
});
