import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';
import type { PermissionKind, Permissions, PermissionStatus } from './types';

type Answer = { status: string; canAskAgain: boolean; accessPrivileges?: string };

/** For each permission: the native module that asks for it, its name there, and further arguments. */
const owners: Partial<Record<PermissionKind, [module: string, permission: string, ...details: boolean[]]>> = {
  camera: ['ExponentImagePicker', 'CameraPermissions'],
  // False asks for full access, not only for the right to add photos.
  photos: ['ExponentImagePicker', 'MediaLibraryPermissions', false],
  contacts: ['ExpoContacts', 'Permissions'],
  calendar: ['ExpoCalendar', 'CalendarPermissions'],
};

const ask = async (verb: 'get' | 'request', kind: PermissionKind): Promise<PermissionStatus> => {
  const owner = owners[kind];
  if (!owner) {
    return 'granted';
  }
  const [name, permission, ...details] = owner;
  const native =
    requireOptionalNativeModule<Record<string, (...details: boolean[]) => Promise<Answer>>>(name);
  const answer = await native?.[`${verb}${permission}Async`]?.(...details);
  return answer ? toStatus(answer) : 'unavailable';
};

const toStatus = ({ status, canAskAgain, accessPrivileges }: Answer): PermissionStatus => {
  if (status === 'granted') {
    return accessPrivileges === 'limited' ? 'limited' : 'granted';
  }
  return canAskAgain ? 'denied' : 'blocked';
};

export const iosPermissions: Permissions = {
  check: (kind) => ask('get', kind),
  request: (kind) => ask('request', kind),
  openSettings: () => Linking.openSettings(),
};
