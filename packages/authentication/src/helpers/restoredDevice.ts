import { crashlytics, getUniqueId, syncUniqueId } from '@zq/platform';
import { Platform } from 'react-native';

/** Returns true, once, if a backup on iOS has brought the application's data from another phone. */
export const isARestoredDevice = async (): Promise<boolean> => {
  if (Platform.OS !== 'ios') {
    return false;
  }
  const storedId = await getUniqueId();
  const currentId = await syncUniqueId();
  if (storedId === currentId) {
    return false;
  }
  crashlytics.recordError(
    new Error(`difference between oldDeviceInfoId: ${storedId}, with restoredDeviceId: ${currentId}`),
    'migrateStored#reco9Activated',
  );
  return true;
};
