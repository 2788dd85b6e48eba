import { ZQDeviceInfo, IMMEDIATE_UPDATE, type CheckOptions, type UpdateOptions } from '@zq/platform';
import { compareVersions } from 'compare-versions';
import { Platform } from 'react-native';
import { getRemoteRecord } from '@/shared/remote-config';
import type { RemoteDefaults } from '@/shared/remote-config/remoteDefaults';

/** Returns the bank's settings for updates. Each field can be missing. */
export const getInAppUpdateSettings = (): Partial<RemoteDefaults['in_app_update_settings']> =>
  getRemoteRecord('in_app_update_settings');

/** True if the running version is older than the minimum, so that the customer must update. */
export const isForcedUpdate = (version?: string, minimumVersion?: string): boolean =>
  Boolean(version && minimumVersion) && compareVersions(version!, minimumVersion!) < 0;

export const getCheckOptions = (curVersion: string): CheckOptions =>
  Platform.OS === 'ios' ? { bundleId: ZQDeviceInfo.APP_ID, curVersion } : { curVersion };

/** Returns undefined in a browser, which has no store. */
export const getUpdateOptions = (forceUpgrade: boolean, bundleId?: string): UpdateOptions | undefined =>
  Platform.select<UpdateOptions | undefined>({
    android: { updateType: IMMEDIATE_UPDATE },
    ios: {
      title: 'Une nouvelle version disponible',
      message: 'Mettez à jour votre application pour profiter des dernières améliorations et corrections.',
      buttonUpgradeText: 'Mise à jour maintenant',
      buttonCancelText: 'Plus tard',
      forceUpgrade,
      bundleId,
    },
  });
