/** Tag-management SDK. It stores the customer's consent, of which the application keeps no copy. */
export type TagManager = {
  initTagCommander: (siteId: number, containerId: number) => Promise<void>;
  sendEvent: (name: string, event: Record<string, unknown>) => Promise<void>;
  getPredefinedVariable: (name: string) => Promise<string>;
  enableSDK: () => Promise<void>;
  disableSDK: () => Promise<void>;
  /** Takes "1" for yes or "0" for no, for each category of consent. */
  saveConsent: (consent: Record<string, string>) => Promise<void>;
  getConsentAsJson: () => Promise<string>;
  setConsentDuration: (months: number) => Promise<void>;
  getConsentVersion: () => Promise<string>;
  getAcceptedCategories: () => Promise<string[]>;
  isConsentAlreadyGiven: () => Promise<boolean>;
  /** Returns milliseconds, or 0 if consent was never given. */
  getLastTimeConsentWasSaved: () => Promise<number>;
  shouldDisplayPrivacyCenter: () => Promise<boolean>;
  /** Returns the text stored under the name of a consent category. */
  retrieveInfo: (key: string) => Promise<string | null>;
};
