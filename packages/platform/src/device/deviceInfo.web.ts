import type { DeviceInfo } from './types';
import { readStoredUniqueId } from './uniqueId';

/** Description of the application, which the build inserts. */
const application = JSON.parse(process.env.APP_MANIFEST ?? '{}') as { version?: string; slug?: string };
const { userAgent, languages } = navigator;

export const ZQDeviceInfo: DeviceInfo = {
  APP_ID: application.slug ?? '',
  APP_VERSION: application.version ?? '',
  APP_BUILD_VERSION: '1',
  get DEVICE_ID() {
    return readStoredUniqueId() ?? '';
  },
  DEVICE_BRAND: '',
  DEVICE_MODEL: 'Navigateur',
  DEVICE_LOCALE: languages[0] ?? 'fr-FR',
  OS_NAME: 'Web',
  OS_VERSION: /(?:Chrome|Firefox|Version)\/(\d+)/.exec(userAgent)?.[1] ?? '',
  IS_TABLET: /iPad|Tablet|Android(?!.*Mobile)/.test(userAgent),
  IS_EMULATOR: false,
  USER_PREFERRED_LANGUAGES: [...languages],
};

/** Does nothing, because browsers name a folding phone like any other phone. */
export const recogniseFoldingPhone = async (): Promise<void> => {};
