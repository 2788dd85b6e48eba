/** Analytics of the application, for the messages about a refused sign-in. */
export type RefusalTracking = {
  analyticsService: {
    trackClick: (click: string, screen?: string, values?: Record<string, string>) => unknown;
    trackScreen: (screen: string, values?: Record<string, string>) => unknown;
  };
  trackingClics: { AuthentVkModalErrorLink: string; AuthentVkModalErrorBadPortal: string };
  trackingScreens: { AuthentVkModalErrorBadPortal: string };
};
