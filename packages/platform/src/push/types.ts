/** Where the customer lets notifications appear. */
export type PushPermissions = { alert: boolean; lockScreen: boolean; notificationCenter: boolean };

export type PushMessaging = {
  /** The device's push token; nothing where the device can't be reached by push. */
  getToken: () => Promise<string | null>;
  getPermissions: () => Promise<PushPermissions>;
};
