import { getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';

/** Returns the word for a profile in the texts of this application. */
export const getProfileLabelForAppType = (): string =>
  getAppType(ZQDeviceInfo.APP_ID) === 'PRI' ? 'Identifiant' : 'Abonnement';
