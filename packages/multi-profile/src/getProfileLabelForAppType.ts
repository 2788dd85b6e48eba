import { getAppType } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';

/** What a profile is called in texts. */
export const getProfileLabelForAppType = (): string =>
  getAppType(ZQDeviceInfo.APP_ID) === 'PRI' ? 'Identifiant' : 'Abonnement';
