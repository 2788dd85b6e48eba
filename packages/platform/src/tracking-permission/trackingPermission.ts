import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

type Native = {
  requestPermissionsAsync: () => Promise<unknown>;
  getPermissionsAsync: () => Promise<{ granted: boolean }>;
};

const native = () => requireOptionalNativeModule<Native>('ExpoTrackingTransparency');

/**
 * Lets an iPhone ask whether this application may track its owner in other applications. The system asks only
 * once and keeps the answer. Resolves in any case.
 */
export const askForTracking = async (): Promise<void> => {
  try {
    if (Platform.OS === 'ios') {
      await native()?.requestPermissionsAsync();
    }
  } catch {
    // The question could not be asked.
  }
};

/** Returns false if the owner of an iPhone hasn't agreed to be tracked. Other systems have no such question. */
export const isTrackingAllowed = async (): Promise<boolean> => {
  try {
    return Platform.OS !== 'ios' || (await native()?.getPermissionsAsync())?.granted === true;
  } catch {
    return false;
  }
};
