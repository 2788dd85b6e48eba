export type AttributionSettings = {
  appToken: string;
  environment: 'production' | 'sandbox';
  logLevel: 'info' | 'verbose';
  isPreinstallTrackingEnabled: boolean;
  /** Where the measures of European customers are kept. */
  urlStrategy: { domains: string[]; useSubdomains: boolean; isDataResidency: boolean };
  socialNetworkAppId: string;
};

/** What partners may know, as [partner, option, value]. */
export type ThirdPartySharing = { isEnabled: boolean; granularOptions: [string, string, string][] };

/** The SDK that tells which advertisement brought a customer. Nothing is measured before its start. */
export type Attribution = {
  trackMeasurementConsent: (isGiven: boolean) => void;
  trackThirdPartySharing: (sharing: ThirdPartySharing) => void;
  enable: () => void;
  disable: () => void;
  start: (settings: AttributionSettings) => void;
  getDeviceId: () => Promise<string | null>;
  /** The system's own identifier for advertisements. */
  getAdvertisingId: () => Promise<string | null>;
};
