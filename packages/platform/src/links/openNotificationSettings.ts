import * as Application from 'expo-application';
import { Linking, Platform } from 'react-native';

/** Opens what the system lets this application notify. */
export const openNotificationSettings = (): Promise<void> =>
  Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
        { key: 'android.provider.extra.APP_PACKAGE', value: Application.applicationId ?? '' },
      ])
    : Linking.openSettings();
