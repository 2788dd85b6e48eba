export type ScreenAnalytics = {
  logScreenView: (view: { screen_class: string; screen_name: string }) => Promise<void>;
  logEvent: (name: string, parameters?: object) => Promise<void>;
  setUserId: (id: string | null) => Promise<void>;
  /** Nothing is collected until this is called with true. */
  setAnalyticsCollectionEnabled: (isEnabled: boolean) => Promise<void>;
};
