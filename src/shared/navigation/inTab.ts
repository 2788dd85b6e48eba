import { ReactNavigationHelper } from '@zq/core';
import { Routes, type RouteName } from './routes';

export type NavigationTarget = { name: RouteName; params: object };

/** What each tab shows first. */
export const HUBS = {
  [Routes.Accueil]: Routes.HomeHub,
  [Routes.Virements]: Routes.TransfersHub,
  [Routes.Cartes]: Routes.CardsHub,
  [Routes.Contact]: Routes.ContactHub,
  [Routes.Autres]: Routes.OthersHub,
} as const satisfies { [Tab in RouteName]?: RouteName };

export type TabName = keyof typeof HUBS;

/** A screen over the first one of its tab: without that one beneath it, the tab would be locked on the screen. */
export const inTab = (tab: TabName, screen: RouteName, params?: object): NavigationTarget => ({
  name: Routes.MainAppSection,
  params: { screen: tab, params: { screen, initial: false, params } },
});

export const openInTab = (tab: TabName, screen: RouteName, params?: object): void => {
  const target = inTab(tab, screen, params);
  ReactNavigationHelper.navigate(target.name, target.params);
};

export const inHomeTab = (screen: RouteName, params?: object): NavigationTarget =>
  inTab(Routes.Accueil, screen, params);

/** The home tab, as the customer left it. */
export const HOME: NavigationTarget = { name: Routes.MainAppSection, params: { screen: Routes.Accueil } };

export const openHome = (): void => ReactNavigationHelper.navigate(HOME.name, HOME.params);

/** The operations of an account, which the screen around their tabs wants to know too. */
export const atOperationsOf = (account: object): NavigationTarget =>
  inHomeTab(Routes.OperationsDetail, { screen: Routes.CurrentOperations, params: account, ...account });
