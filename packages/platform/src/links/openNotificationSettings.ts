import * as Application from 'expo-application';
import { Linking, Platform } from 'react-native';

/** Opens the system's settings for the notifications of this application. */
export const openNotificationSettings = (): Promise<void> =>
  Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
        { key: 'android.provider.extra.APP_PACKAGE', value: Application.applicationId ?? '' },
      ])
    : Linking.openSettings();
