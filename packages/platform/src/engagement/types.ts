/** Facts about the current customer, for the service that sends messages to customers. */
export type EngagementUser = {
  identifier?: string | null;
  attributes?: Record<string, string | boolean>;
};

export type Engagement = {
  /** Adds to the facts that the service already has. */
  saveUser: (user: EngagementUser) => void;
  trackEvent: (name: string, label: string) => void;
  /** Lets the system ask whether notifications may appear. The answer isn't returned. */
  askForNotifications: () => void;
  /** Requests the push token again. */
  refreshToken: () => void;
  /** Returns the name of this installation for the bank. */
  getInstallationId: () => Promise<string>;
  /** Allows messages again. If one was held back, it appears first. */
  resumeMessages: () => void;
};
