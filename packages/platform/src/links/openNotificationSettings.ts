import * as Application from 'expo-application';
import { Linking, Platform } from 'react-native';

/**
 * Opens the system's settings for the notifications of this application. Android 7 can't open them by this
 * name, so it shows the application's own page, like an iPhone.
 */
export const openNotificationSettings = (): Promise<void> =>
  Platform.OS === 'android' && Platform.Version >= ANDROID_8
    ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
        { key: 'android.provider.extra.APP_PACKAGE', value: Application.applicationId ?? '' },
      ])
    : Linking.openSettings();

const ANDROID_8 = 26;
