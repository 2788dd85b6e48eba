import { storage } from '@zq/core';
import { registerForOobPushNotification } from '@zq/oob-sdk';
import { crashlytics, engagement, messaging, notifications, type ReceivedNotification } from '@zq/platform';
import { Platform } from 'react-native';
import { DEFAULT_NOTIFICATION_CHANNEL_ID } from './channel';

/** Starts to listen to pushes. The onboarding asks for the permission. */
export const configurePushNotification = (): void => {
  notifications.createChannel({
    id: DEFAULT_NOTIFICATION_CHANNEL_ID,
    name: 'Notifications ZQ',
    description: 'Toutes les notifications ZQ',
  });
  notifications.configure({
    onRegister: (token) => void updateToken(token),
    onRegistrationError: (error) => crashlytics.recordError(error, 'PushNotification#onRegistrationError'),
    onNotification,
  });
  void refreshToken();
};

const onNotification = (notification: ReceivedNotification): void => {
  if (notification.userInteraction || Object.keys(notification.data).length > 0) {
    // This code is loaded with the first notification.
    import('./handlePushNotification')
      .then(({ handlePushNotification }) => handlePushNotification(notification))
      .catch((error: unknown) => crashlytics.recordError(error, 'PushNotification#onNotification'));
  }
  notification.finish();
};

const refreshToken = async (): Promise<void> => {
  engagement.refreshToken();
  if (Platform.OS === 'android') {
    // A phone without the store's services has no token.
    const token = await messaging.getToken().catch(() => null);
    if (token) {
      await updateToken(token);
    }
  }
};

const updateToken = async (token: string): Promise<void> => {
  await storage.Global.isReady();
  storage.Global.setItem('pushToken', token);
  registerForOobPushNotification({ token }).catch((error: unknown) =>
    crashlytics.recordError(error, 'PushNotification#updateToken'),
  );
};
