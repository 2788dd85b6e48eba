import type { DeviceDescription } from './types';

/** The build puts the application's description here. */
const application = JSON.parse(process.env.APP_MANIFEST ?? '{}') as { name?: string };

/** A browser keeps to itself what it runs on. */
export const describeDevice = async (): Promise<DeviceDescription> => ({
  architectures: [],
  manufacturer: null,
  brand: null,
  name: null,
  modelId: null,
  applicationName: application.name ?? null,
  isProtected: null,
});
