/** What the service that writes to customers knows of the one who uses this device. */
export type EngagementUser = {
  identifier?: string | null;
  attributes?: Record<string, string | boolean>;
};

export type Engagement = {
  /** Adds to what is known. */
  saveUser: (user: EngagementUser) => void;
  trackEvent: (name: string, label: string) => void;
  /** The system asks whether notifications may show. The answer stays with the phone. */
  askForNotifications: () => void;
  /** Asks for the push token anew. */
  refreshToken: () => void;
  /** Names this installation to the bank. */
  getInstallationId: () => Promise<string>;
  /** Messages may show again, the one that was held back first. */
  resumeMessages: () => void;
};
