import { encodeQuery } from '@zq/core';
import { inTab } from '@/shared/navigation/inTab';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { tabs, type Tab, type TabScreen } from './linkPlaces';
import type { RedirectLink } from './redirect';

/** Returns the place of a tab on its first screen. */
export const toHub = (tab: Tab): RedirectLink => ({
  screen: Routes.MainAppSection,
  params: { screen: tab, params: { screen: tabs[tab].hub }, initial: true },
  path: tabs[tab].path,
});

/** Returns the place of a screen in a tab. The tab's first screen lies beneath it. */
export const toTabScreen = <Name extends Tab>(
  tab: Name,
  screen: TabScreen<Name>,
  params?: object,
): RedirectLink => ({
  ...toUnlinkedTabScreen(tab, screen as RouteName, params),
  path: withQuery(`${tabs[tab].path}/${(tabs[tab].screens as Paths)[screen]}`, params),
});

type Paths = Record<PropertyKey, string>;

/** Returns the place of a screen in a tab that has no path. */
export const toUnlinkedTabScreen = (tab: Tab, screen: RouteName, params?: object): RedirectLink => {
  const target = inTab(tab, screen, params);
  return { screen: target.name, params: target.params };
};

export const signedIn = (link: RedirectLink): RedirectLink => ({ ...link, shouldAuthenticate: true });

export const withQuery = (path: string, parameters: object = {}): string => {
  const query = encodeQuery(parameters);
  return query ? `${path}?${query}` : path;
};
