import { Linking, PermissionsAndroid, Platform, type Permission } from 'react-native';
import type { PermissionKind, Permissions, PermissionStatus } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const version = Number(Platform.Version);
const hasOldStorage = version < 33;

/** Android's own permissions. None are needed if, for example, Android shows a picker of its own. */
const names: Record<PermissionKind, Permission[]> = {
  camera: [PERMISSIONS.CAMERA],
  contacts: [PERMISSIONS.READ_CONTACTS],
  // An event is added to one of the calendars, which have to be read to find it.
  calendar: [PERMISSIONS.READ_CALENDAR, PERMISSIONS.WRITE_CALENDAR],
  photos: hasOldStorage ? [PERMISSIONS.READ_EXTERNAL_STORAGE] : [],
  storageRead: hasOldStorage ? [PERMISSIONS.READ_EXTERNAL_STORAGE] : [],
  // Since Android 10, an application can add to the phone's downloads without asking.
  storageWrite: version < 29 ? [PERMISSIONS.WRITE_EXTERNAL_STORAGE] : [],
};

const statuses: Record<string, PermissionStatus> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

export const androidPermissions: Permissions = {
  check: async (kind) => {
    const answers = await Promise.all(names[kind].map((name) => PermissionsAndroid.check(name)));
    return answers.every(Boolean) ? 'granted' : 'denied';
  },
  request: async (kind, rationale) => {
    for (const name of names[kind]) {
      const status = statuses[await PermissionsAndroid.request(name, rationale)] ?? 'denied';
      if (status !== 'granted') {
        return status;
      }
    }
    return 'granted';
  },
  openSettings: () => Linking.openSettings(),
};
