/** The tag-management SDK. It holds the customer's consent; the application keeps no copy. */
export type TagManager = {
  initTagCommander: (siteId: number, containerId: number) => Promise<void>;
  sendEvent: (name: string, event: Record<string, unknown>) => Promise<void>;
  getPredefinedVariable: (name: string) => Promise<string>;
  enableSDK: () => Promise<void>;
  disableSDK: () => Promise<void>;
  /** "1" or "0" for each consent category. */
  saveConsent: (consent: Record<string, string>) => Promise<void>;
  getConsentAsJson: () => Promise<string>;
  setConsentDuration: (months: number) => Promise<void>;
  getConsentVersion: () => Promise<string>;
  getAcceptedCategories: () => Promise<string[]>;
  isConsentAlreadyGiven: () => Promise<boolean>;
  /** In milliseconds; 0 when consent was never given. */
  getLastTimeConsentWasSaved: () => Promise<number>;
  shouldDisplayPrivacyCenter: () => Promise<boolean>;
  /** What is stored under a consent category's name. */
  retrieveInfo: (key: string) => Promise<string | null>;
};
