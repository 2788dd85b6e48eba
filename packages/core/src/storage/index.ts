/*
 * Gathers what the rest of the program uses of the storage folder. The two instances are imported
 * as well as exported, because `storage` groups them under shorter names.
 */
import { globalStorageInstance } from './GlobalStorage';
import { userStorageInstance } from './UserStorage';

export {
  getCurrentAppBuildNumber,
  getCurrentAppVersion,
  getStoredAppBuildNumber,
  updateAppBuildNumber,
} from './applicationBuild';
export {
  increaseConnexionCount,
  useIsUserHasAllTheseProfiles,
  useIsUserHasHabilitation,
  useIsUserHasRight,
} from './customer';
export { getDeviceUniqueId } from './deviceUniqueId';
export { Storage } from './Storage';
export { OthersPageSectionId, ProfileTier } from './userValues';
/**
 * These are the same objects as `storage.Global` and `storage.User`, so a write through either
 * name reaches the same observers.
 */
export { globalStorageInstance, userStorageInstance };
export type { CustomerTiers, UserInfoModule } from './UserStorage';

/** Stored values. `Global` belongs to the device, `User` to the customer of the current profile. */
export const storage = { Global: globalStorageInstance, User: userStorageInstance };
