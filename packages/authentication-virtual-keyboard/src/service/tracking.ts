/** What the contents of a refused sign-in need of the application's analytics. */
export type RefusalTracking = {
  analyticsService: {
    trackClick: (click: string, screen?: string, values?: Record<string, string>) => unknown;
    trackScreen: (screen: string, values?: Record<string, string>) => unknown;
  };
  trackingClics: { AuthentVkModalErrorLink: string; AuthentVkModalErrorBadPortal: string };
  trackingScreens: { AuthentVkModalErrorBadPortal: string };
};
