/*
 * Gives the version and build number of the running application, and keeps a build number in the
 * device's store to compare with at a later start.
 */
import { ZQDeviceInfo } from '@zq/platform';
import { globalStorageInstance } from './GlobalStorage';

export const getCurrentAppVersion = (): string => ZQDeviceInfo.APP_VERSION;
export const getCurrentAppBuildNumber = (): string => ZQDeviceInfo.APP_BUILD_VERSION;

/** Returns null at the first start after the installation. */
export const getStoredAppBuildNumber = (): string | null => globalStorageInstance.getItem('appBuildNumber');

/**
 * Overwrites what `getStoredAppBuildNumber` returns, so read the earlier number first.
 */
export const updateAppBuildNumber = (): void =>
  globalStorageInstance.setItem('appBuildNumber', getCurrentAppBuildNumber());
