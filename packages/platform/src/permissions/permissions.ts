import { Platform } from 'react-native';
import { androidPermissions } from './androidPermissions';
import { iosPermissions } from './iosPermissions';
import type { Permissions } from './types';

export const permissions: Permissions = Platform.OS === 'android' ? androidPermissions : iosPermissions;
