import { Linking, PermissionsAndroid, Platform, type Permission } from 'react-native';
import type { PermissionKind, Permissions, PermissionStatus } from './types';

const { PERMISSIONS, RESULTS } = PermissionsAndroid;
const hasOldStorage = Number(Platform.Version) < 33;

/** Nothing where Android shows its own picker instead of asking. */
const names: Record<PermissionKind, Permission | undefined> = {
  camera: PERMISSIONS.CAMERA,
  contacts: PERMISSIONS.READ_CONTACTS,
  calendar: PERMISSIONS.WRITE_CALENDAR,
  photos: hasOldStorage ? PERMISSIONS.READ_EXTERNAL_STORAGE : undefined,
  storageRead: hasOldStorage ? PERMISSIONS.READ_EXTERNAL_STORAGE : undefined,
  storageWrite: hasOldStorage ? PERMISSIONS.WRITE_EXTERNAL_STORAGE : undefined,
};

const statuses: Record<string, PermissionStatus> = {
  [RESULTS.GRANTED]: 'granted',
  [RESULTS.DENIED]: 'denied',
  [RESULTS.NEVER_ASK_AGAIN]: 'blocked',
};

export const androidPermissions: Permissions = {
  check: async (kind) => {
    const name = names[kind];
    return !name || (await PermissionsAndroid.check(name)) ? 'granted' : 'denied';
  },
  request: async (kind, rationale) => {
    const name = names[kind];
    return name ? (statuses[await PermissionsAndroid.request(name, rationale)] ?? 'denied') : 'granted';
  },
  openSettings: () => Linking.openSettings(),
};
