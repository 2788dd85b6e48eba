import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

type Native = { requestPermissionsAsync: () => Promise<unknown> };

/**
 * An iPhone asks its owner, once, whether an application may follow them into others. The answer stays with the phone;
 * whoever waits goes on in any case.
 */
export const askForTracking = async (): Promise<void> => {
  try {
    if (Platform.OS === 'ios') {
      await requireOptionalNativeModule<Native>('ExpoTrackingTransparency')?.requestPermissionsAsync();
    }
  } catch {
    // Not asked.
  }
};
