import { getAppType, type AppType } from '@zq/core';
import { ZQDeviceInfo, openLink } from '@zq/platform';

const packageIds: Record<AppType, string | undefined> = {
  PRI: process.env.EXPO_PUBLIC_STORE_PACKAGE,
  PRO: process.env.EXPO_PUBLIC_STORE_PACKAGE_PRO,
  ENT: process.env.EXPO_PUBLIC_STORE_PACKAGE_ENT,
  SAE: process.env.EXPO_PUBLIC_STORE_PACKAGE_SAE,
};
const storeSite = process.env.EXPO_PUBLIC_STORE_URL ?? 'https://play.google.com';

/** Opens the application's page in the store, or on the store's website if the device has no store. */
export const openStorePage = async (): Promise<void> => {
  const id = packageIds[getAppType(ZQDeviceInfo.APP_ID)] ?? ZQDeviceInfo.APP_ID;
  await openLink(`market://details?id=${id}`)
    .catch(() => openLink(`${storeSite}/store/apps/details?id=${id}&launch=true`))
    .catch(() => {});
};
