import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';
import { uuidv4 } from '../random/uuidv4';

/**
 * Returns the system's identifier of the device. iOS has none until the phone is first unlocked after its
 * start. Until then, the known one counts.
 */
export const readSystemId = async (knownId?: string): Promise<string> =>
  (Platform.OS === 'android' ? getAndroidId() : await getIosIdForVendorAsync()) ?? knownId ?? uuidv4();
