import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

type Native = { requestPermissionsAsync: () => Promise<unknown> };

/**
 * Lets an iPhone ask whether this application may track its owner in other applications. The system asks only
 * once and keeps the answer. Resolves in any case.
 */
export const askForTracking = async (): Promise<void> => {
  try {
    if (Platform.OS === 'ios') {
      await requireOptionalNativeModule<Native>('ExpoTrackingTransparency')?.requestPermissionsAsync();
    }
  } catch {
    // The question could not be asked.
  }
};
