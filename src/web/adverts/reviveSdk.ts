import type { RouteName } from '@/shared/navigation/routes';
import { useRevive } from './useRevive';
import { useTrackRevive } from './useTrackRevive';

type Configuration = {
  /** The bank's site, which has the adverts' contents, their pictures and the pages that they open. */
  zqSiteBaseUrl: string;
  /** The ad server, which knows what each customer is shown. */
  zqReviveUrl: string;
  /** The screen that shows a page of the site. */
  webviewLinkRouteName: RouteName;
};

/** What screens with adverts of their own making use. */
export const reviveSdk = { useRevive, useTrackRevive };

/** The start configures it once: the addresses stay, also when a visitor is sent to the test site later. */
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
