export type Payload = { readonly [key: string]: unknown };

export type ReceivedNotification = {
  /** What the server sent with it; empty for one that the application posted itself. */
  data: Payload;
  /** What the application gave the one that it posted. */
  userInfo?: Payload;
  /** True when the customer tapped it, false when it only arrived. */
  userInteraction: boolean;
  /** Tells the system that the application is done with it. */
  finish: () => void;
};

export type NotificationChannel = {
  id: string;
  name: string;
  description: string;
};

/** One that shows at once and goes when it is tapped; a locked screen hides its text. */
export type LocalNotification = {
  title: string;
  message: string;
  channelId: string;
  /** Comes back with the tap. */
  userInfo: Payload;
};

type Handlers = {
  onRegister: (token: string) => void;
  onRegistrationError: (error: unknown) => void;
  /** Is told of every notification, also of the one whose tap started the program. */
  onNotification: (notification: ReceivedNotification) => void;
};

export type Notifications = {
  /** Android wants to know beforehand how a group of them makes itself heard. */
  createChannel: (channel: NotificationChannel) => void;
  /** Asks for no permission. */
  configure: (handlers: Handlers) => void;
  /** The system asks whether they may show; the answer stays with the phone. */
  askForPermission: () => void;
  post: (notification: LocalNotification) => Promise<void>;
};
