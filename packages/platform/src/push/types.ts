/** Places in which the customer allows notifications. */
export type PushPermissions = { alert: boolean; lockScreen: boolean; notificationCenter: boolean };

export type PushMessaging = {
  /** Returns the push token of the device, or null if pushes can't reach it. */
  getToken: () => Promise<string | null>;
  getPermissions: () => Promise<PushPermissions>;
};
