import type { RouteName } from '@/shared/navigation/routes';
import { useRevive } from './useRevive';
import { useTrackRevive } from './useTrackRevive';

type Configuration = {
  /**
   * Address of the bank's site. It has the contents and pictures of the adverts, and the pages that they
   * open.
   */
  zqSiteBaseUrl: string;
  /** Address of the ad server, which decides which adverts a customer sees. */
  zqReviveUrl: string;
  /** Screen that shows pages of the site. */
  webviewLinkRouteName: RouteName;
};

/** Hooks for screens that draw adverts themselves. */
export const reviveSdk = { useRevive, useTrackRevive };

/**
 * Configuration of the adverts. The start sets it once. The addresses stay the same even if a demo customer
 * later switches the application to the test site.
 */
export class ReviveSdk {
  private static configuration: Partial<Configuration> = {};

  static configure(configuration: Configuration): typeof reviveSdk {
    ReviveSdk.configuration = configuration;
    return reviveSdk;
  }

  static getZqSiteBaseUrl = () => ReviveSdk.configuration.zqSiteBaseUrl;
  static getZqReviveUrl = () => ReviveSdk.configuration.zqReviveUrl;
  static getWebviewLinkRouteName = () => ReviveSdk.configuration.webviewLinkRouteName;
}
