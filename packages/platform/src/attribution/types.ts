export type AttributionSettings = {
  appToken: string;
  environment: 'production' | 'sandbox';
  logLevel: 'info' | 'verbose';
  isPreinstallTrackingEnabled: boolean;
  /** Where the measurements of European customers are stored. */
  urlStrategy: { domains: string[]; useSubdomains: boolean; isDataResidency: boolean };
  socialNetworkAppId: string;
};

/** Data that partners may use. Each option is [partner, option, value]. */
export type ThirdPartySharing = { isEnabled: boolean; granularOptions: [string, string, string][] };

/** SDK that finds out which advertisement brought a customer. It measures nothing before `start`. */
export type Attribution = {
  trackMeasurementConsent: (isGiven: boolean) => void;
  trackThirdPartySharing: (sharing: ThirdPartySharing) => void;
  enable: () => void;
  disable: () => void;
  start: (settings: AttributionSettings) => void;
  getDeviceId: () => Promise<string | null>;
  /** Returns the system's own identifier for advertisements. */
  getAdvertisingId: () => Promise<string | null>;
};
