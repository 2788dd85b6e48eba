export type PushMessaging = {
  /** The device's push token; nothing where the device can't be reached by push. */
  getToken: () => Promise<string | null>;
};
