import { ENV } from '@zq/core';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import type { RouteName } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { WebViewPaths } from './WebViewPaths';
import { buildUrl } from './webViewSource';

export const WebViewScreen = lazyScreen(() =>
  import('./WebViewScreen').then((module) => module.WebViewScreen),
);

/**
 * Makes pages open from their start. A page that stayed open can still show the result of an earlier order.
 */
const PAGE = { screen: WebViewScreen, beginsAnew: true } as const;

type Table = typeof WebViewPaths;
/** Names of the pages whose address has no parameters. */
type FixedPage = { [Name in keyof Table]: Parameters<Table[Name]> extends [] ? Name : never }[keyof Table];
type GivenParameters = Record<string, string | undefined>;

/** Returns the row of a page, which is given by its whole address or its path on the customers' site. */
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
 * Returns the row of a page in `WebViewPaths`. The site is added to its path only when the page opens,
 * because a demo customer changes the site.
 */
export const sitePage = (
  route: RouteName,
  webViewTitle: string,
  page: FixedPage,
  params?: object,
): StackRow => webPage(route, webViewTitle, WebViewPaths[page], params);

/** Returns the row of a page on the public website. */
export const publicPage = (route: RouteName, webViewTitle: string, page: FixedPage): StackRow =>
  webPage(route, webViewTitle, () => `${ENV.zqWebsiteBaseUrl}${WebViewPaths[page]()}`);

/** Returns the row of a page whose address depends on the parameters of its screen. */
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

/** Returns the row of a page whose address comes from the caller. */
export const callersPage = (route: RouteName, webViewTitle?: string): StackRow => ({
  route,
  ...PAGE,
  options: { title: webViewTitle ?? '' },
  params: () => ({ webViewTitle }),
  // Another address opens above the current page, so that the customer can go back to it.
  place: ({ url, params }: { url?: string; params?: object }) => JSON.stringify([url, params]),
});
