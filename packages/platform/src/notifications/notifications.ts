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
import { openKeyValueStore } from '../key-value-store/keyValueStore';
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
    // The system shows only notifications that the application has posted. A push that arrives while the
    // application is open is handled by the application itself.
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
    const tap = ({ notification }: NotificationResponse) => {
      const { identifier, content } = notification.request;
      // A notification that has replaced an older one has the same identifier, but another date.
      if (isNewTap(`${identifier} ${notification.date}`)) {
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

const store = openKeyValueStore('notifications');

/** Taps since the program started. A full phone can't store them. */
const tapped = new Set<string>();

/**
 * Notes a tap. Returns false if it is known: the tap that started the program is reported twice. Android also keeps
 * it with the window, and reports it again at later starts.
 */
const isNewTap = (tap: string): boolean => {
  let isNew = !tapped.has(tap);
  tapped.add(tap);
  try {
    const known = store.get('taps')?.split('\n') ?? [];
    isNew &&= !known.includes(tap);
    store.set('taps', [...new Set([tap, ...known])].slice(0, 50).join('\n'));
  } catch {
    // The phone is full. The customer must reach the operation to approve all the same.
  }
  return isNew;
};

/** Does nothing, because the library informs the system by itself. */
const finish = () => {};

const isPush = ({ request: { trigger } }: Notification): boolean =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

/**
 * Returns the data that the server sent with a push. Android and iPhones keep it in different places. If the push
 * has a text of its own, Android shows it, and a tap only has the data in its content.
 */
const dataOf = (notification: Notification): Payload => {
  const { content, trigger } = notification.request;
  const push = trigger as { remoteMessage?: { data?: Payload }; payload?: Payload } | null;
  return push?.remoteMessage?.data ?? push?.payload ?? (isPush(notification) ? approvalIn(content.data) : {});
};

/**
 * Returns the fields that name an operation to approve, and its customer. All others are dropped, because any
 * application can start this one with such a tap.
 */
const approvalIn = (content?: Payload): Payload =>
  Object.fromEntries(
    Object.entries({ ...content }).filter(
      ([name, value]) => ['transactionRequesterId', 'seaId'].includes(name) && typeof value === 'string',
    ),
  );
