import { storage } from '@zq/core';
import { OobSDKWrapper, registerForOobPushNotification } from '@zq/oob-sdk';
import {
  crashlytics,
  engagement,
  messaging,
  notifications,
  watchReturns,
  type ReceivedNotification,
} from '@zq/platform';
import { AppState, Platform } from 'react-native';
import { DEFAULT_NOTIFICATION_CHANNEL_ID } from './channel';

/** Starts to listen to pushes. The onboarding asks for the permission. */
export const configurePushNotification = (): void => {
  const updateToken = createTokenUpdate();
  void refreshToken(updateToken);
  forgetWhatWaits();
  // Comes last, because the library for notifications can fail at the start.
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
};

/**
 * Has the SDK asked again after a return. No push that arrives in the background reaches our code, so the cached
 * number of waiting operations would be wrong. An answer can still come in the background, so the cache expires
 * at both moments.
 */
const forgetWhatWaits = () => {
  AppState.addEventListener('change', (state) => {
    if (state === 'background') {
      OobSDKWrapper.expireCache();
    }
  });
  watchReturns(OobSDKWrapper.expireCache);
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

const refreshToken = async (updateToken: TokenUpdate): Promise<void> => {
  engagement.refreshToken();
  if (Platform.OS === 'android') {
    // A phone without the store's services has no token.
    const token = await messaging.getToken().catch(() => null);
    if (token) {
      await updateToken(token);
    }
  }
};

type TokenUpdate = (token: string) => Promise<void>;

/**
 * Returns a function that hands a new push token to the approval server. Each start reports the same token up to
 * three times, and the list of waiting operations would come after all of these calls.
 */
const createTokenUpdate = (): TokenUpdate => {
  let known: string | undefined;
  return async (token) => {
    await storage.Global.isReady();
    if (token === known) {
      return;
    }
    known = token;
    storage.Global.setItem('pushToken', token);
    registerForOobPushNotification({ token }).catch((error: unknown) =>
      crashlytics.recordError(error, 'PushNotification#updateToken'),
    );
  };
};
