export type Payload = { readonly [key: string]: unknown };

export type ReceivedNotification = {
  /** Data that the server sent. Empty for a notification that the application posted itself. */
  data: Payload;
  /** Data that the application gave to a notification of its own. */
  userInfo?: Payload;
  /** True if the customer tapped the notification, false if it has only arrived. */
  userInteraction: boolean;
  /** Tells the system that the application has handled the notification. */
  finish: () => void;
};

export type NotificationChannel = {
  id: string;
  name: string;
  description: string;
};

/** Notification that appears at once and disappears on a tap. A locked screen hides its text. */
export type LocalNotification = {
  title: string;
  message: string;
  channelId: string;
  /** Comes back as `userInfo` if the customer taps the notification. */
  userInfo: Payload;
};

type Handlers = {
  onRegister: (token: string) => void;
  onRegistrationError: (error: unknown) => void;
  /** Runs for every notification, even for the one whose tap started the program. */
  onNotification: (notification: ReceivedNotification) => void;
};

export type Notifications = {
  /** Creates a group of notifications. Android needs to know in advance how they sound and vibrate. */
  createChannel: (channel: NotificationChannel) => void;
  /** Starts to receive notifications, but doesn't ask for permission. */
  configure: (handlers: Handlers) => void;
  /** Lets the system ask whether notifications may appear. The answer isn't returned. */
  askForPermission: () => void;
  post: (notification: LocalNotification) => Promise<void>;
};
