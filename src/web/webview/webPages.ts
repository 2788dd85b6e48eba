import { ENV } from '@zq/core';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import type { RouteName } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { WebViewPaths } from './WebViewPaths';
import { buildUrl } from './webViewSource';

export const WebViewScreen = lazyScreen(() =>
  import('./WebViewScreen').then((module) => module.WebViewScreen),
);

/** One that was left open may still say what was done there. */
const PAGE = { screen: WebViewScreen, beginsAnew: true } as const;

type Table = typeof WebViewPaths;
/** The pages whose address needs nothing but its name. */
type FixedPage = { [Name in keyof Table]: Parameters<Table[Name]> extends [] ? Name : never }[keyof Table];
type GivenParameters = Record<string, string | undefined>;

/** A page by its whole address, or by its path on the customer's site. */
export const webPage = (
  route: RouteName,
  webViewTitle: string,
  url: () => string,
  params?: object,
): StackRow => ({
  route,
  ...PAGE,
  options: { title: webViewTitle },
  params: () => ({ webViewTitle, url: url(), ...params }),
});

/**
 * A page of the customer's site, or of the site that its row in the table names. A path stays without its site until
 * the page opens: a demo customer changes the site, also for navigators that were drawn before.
 */
export const sitePage = (
  route: RouteName,
  webViewTitle: string,
  page: FixedPage,
  params?: object,
): StackRow => webPage(route, webViewTitle, WebViewPaths[page], params);

/** A page of the public website. */
export const publicPage = (route: RouteName, webViewTitle: string, page: FixedPage): StackRow =>
  webPage(route, webViewTitle, () => `${ENV.zqWebsiteBaseUrl}${WebViewPaths[page]()}`);

/** A page whose address depends on what the screen is given. */
export const builtPage = (
  route: RouteName,
  webViewTitle: string,
  path: (params: GivenParameters) => string,
): StackRow => ({
  route,
  ...PAGE,
  options: { title: webViewTitle },
  params: () => ({
    webViewTitle,
    webViewSourceBuilder: ({ params = {} }: { params?: GivenParameters }) => ({
      uri: buildUrl(path(params)),
    }),
  }),
});

/** A page that its caller chooses. */
export const callersPage = (route: RouteName, webViewTitle?: string): StackRow => ({
  route,
  ...PAGE,
  options: { title: webViewTitle ?? '' },
  params: () => ({ webViewTitle }),
  // A page that leads to another one is still there on the way back.
  place: ({ url, params }: { url?: string; params?: object }) => JSON.stringify([url, params]),
});
