import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';
import { uuidv4 } from '../random/uuidv4';

/** iOS has no identifier to give before the phone was unlocked once: the known one stands until then. */
export const readSystemId = async (knownId?: string): Promise<string> =>
  (Platform.OS === 'android' ? getAndroidId() : await getIosIdForVendorAsync()) ?? knownId ?? uuidv4();
