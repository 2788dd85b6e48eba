import {
  AndroidImportance,
  AndroidNotificationPriority,
  AndroidNotificationVisibility,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  type Notification,
  type NotificationResponse,
} from 'expo-notifications';
import { Platform } from 'react-native';
import type { Notifications, Payload } from './types';

const VIBRATION = [0, 300];

export const notifications: Notifications = {
  createChannel: ({ id, ...channel }) => {
    if (Platform.OS === 'android') {
      setNotificationChannelAsync(id, {
        ...channel,
        sound: 'default',
        importance: AndroidImportance.HIGH,
        enableVibrate: true,
        vibrationPattern: VIBRATION,
        lockscreenVisibility: AndroidNotificationVisibility.PRIVATE,
      }).catch(() => {});
    }
  },

  configure: ({ onRegister, onRegistrationError, onNotification }) => {
    // What the server sends to the open application is the application's to show.
    setNotificationHandler({
      handleNotification: async (notification) => {
        const isOurs = !isPush(notification);
        return {
          shouldShowBanner: isOurs,
          shouldShowList: isOurs,
          shouldPlaySound: isOurs,
          shouldSetBadge: false,
        };
      },
    });
    addPushTokenListener(({ data }) => onRegister(String(data)));
    getDevicePushTokenAsync().then(({ data }) => onRegister(String(data)), onRegistrationError);

    addNotificationReceivedListener((notification) => {
      if (isPush(notification)) {
        onNotification({ data: dataOf(notification), userInteraction: false, finish });
      }
    });
    const tapped = new Set<string>();
    const tap = ({ notification }: NotificationResponse) => {
      const { identifier, content } = notification.request;
      // The tap that started the program is told twice.
      if (!tapped.has(identifier)) {
        tapped.add(identifier);
        onNotification({
          data: dataOf(notification),
          userInfo: isPush(notification) ? undefined : content.data,
          userInteraction: true,
          finish,
        });
      }
    };
    addNotificationResponseReceivedListener(tap);
    const launching = getLastNotificationResponse();
    if (launching) {
      tap(launching);
    }
  },

  askForPermission: () => {
    requestPermissionsAsync().catch(() => {});
  },

  post: async ({ title, message, channelId, userInfo }) => {
    await scheduleNotificationAsync({
      content: {
        title,
        body: message,
        data: userInfo,
        sound: 'default',
        vibrate: VIBRATION,
        priority: AndroidNotificationPriority.HIGH,
        autoDismiss: true,
        sticky: false,
      },
      trigger: { channelId },
    });
  },
};

/** The library tells the system by itself. */
const finish = () => {};

const isPush = ({ request: { trigger } }: Notification): boolean =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

/**
 * Android and iPhones keep it in places of their own. What lies in the content of a push instead is never read: on
 * Android any application can start this one with such a tap.
 */
const dataOf = ({ request }: Notification): Payload => {
  const trigger = request.trigger as { remoteMessage?: { data?: Payload }; payload?: Payload } | null;
  return trigger?.remoteMessage?.data ?? trigger?.payload ?? {};
};
