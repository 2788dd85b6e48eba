import { ENV } from '@zq/core';
import { WebViewPaths } from '@/webview/WebViewPaths';
import { lazyScreen } from './lazyScreen';
import type { RouteName } from './routes';
import type { StackRow } from './stackScreens';

export const WebViewScreen = lazyScreen(() =>
  import('@/webview/WebViewScreen').then((module) => module.WebViewScreen),
);

type Table = typeof WebViewPaths;
/** The pages whose address needs nothing but its name. */
type FixedPage = { [Name in keyof Table]: Parameters<Table[Name]> extends [] ? Name : never }[keyof Table];
type GivenParameters = Record<string, string | undefined>;

export const onSite = (path: string): string => `${ENV.zqSiteBaseUrl}${path}`;

/** A page by its whole address, read whenever the navigator is drawn: a demo customer changes the site. */
export const webPage = (
  route: RouteName,
  webViewTitle: string,
  url: () => string,
  params?: object,
): StackRow => ({
  route,
  screen: WebViewScreen,
  options: { title: webViewTitle },
  params: () => ({ webViewTitle, url: url(), ...params }),
});

const pageOn =
  (base: () => string) =>
  (route: RouteName, webViewTitle: string, page: FixedPage, params?: object): StackRow =>
    webPage(route, webViewTitle, () => `${base()}${WebViewPaths[page]()}`, params);

/** A page of the customer's site. */
export const sitePage = pageOn(() => ENV.zqSiteBaseUrl);

/** A page of the public website. */
export const publicPage = pageOn(() => ENV.zqWebsiteBaseUrl);

/** A page whose row in the table of paths is its whole address. */
export const foreignPage = pageOn(() => '');

/** A page whose address depends on what the screen is given. */
export const builtPage = (
  route: RouteName,
  webViewTitle: string,
  path: (params: GivenParameters) => string,
): StackRow => ({
  route,
  screen: WebViewScreen,
  options: { title: webViewTitle },
  params: () => ({
    webViewTitle,
    webViewSourceBuilder: ({ params = {} }: { params?: GivenParameters }) => ({ uri: onSite(path(params)) }),
  }),
});

/** A page that its caller chooses. */
export const callersPage = (route: RouteName, webViewTitle?: string): StackRow => ({
  route,
  screen: WebViewScreen,
  options: { title: webViewTitle ?? '' },
  params: () => ({ webViewTitle }),
});
