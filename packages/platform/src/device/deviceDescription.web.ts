import type { DeviceDescription } from './types';

/** Description of the application, which the build inserts. */
const application = JSON.parse(process.env.APP_MANIFEST ?? '{}') as { name?: string };

/** Returns almost nothing, because browsers don't reveal their device. */
export const describeDevice = async (): Promise<DeviceDescription> => ({
  architectures: [],
  manufacturer: null,
  brand: null,
  name: null,
  modelId: null,
  applicationName: application.name ?? null,
  isProtected: null,
});
