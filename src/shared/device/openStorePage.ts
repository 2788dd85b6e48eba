import { getAppType, type AppType } from '@zq/core';
import { ZQDeviceInfo, openLink } from '@zq/platform';

const packageIds: Partial<Record<AppType, string | undefined>> = {
  PRO: process.env.EXPO_PUBLIC_STORE_PACKAGE_PRO,
  ENT: process.env.EXPO_PUBLIC_STORE_PACKAGE_ENT,
  SAE: process.env.EXPO_PUBLIC_STORE_PACKAGE_SAE,
};
const retailPackageId = process.env.EXPO_PUBLIC_STORE_PACKAGE ?? 'fr.zq.particuliers';
const storeSite = process.env.EXPO_PUBLIC_STORE_URL ?? 'https://play.google.com';

/** Opens the application's page in the store, or on the store's website if the device has no store. */
export const openStorePage = async (): Promise<void> => {
  const id = packageIds[getAppType(ZQDeviceInfo.APP_ID)] ?? retailPackageId;
  await openLink(`market://details?id=${id}`)
    .catch(() => openLink(`${storeSite}/store/apps/details?id=${id}&launch=true`))
    .catch(() => {});
};
