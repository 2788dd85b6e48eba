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

/**
 * A screen over the first one of its tab: without that one beneath it, the tab would be locked on the screen. Without a
 * screen, the tab as the customer left it.
 */
export const inTab = (tab: TabName, screen?: RouteName, params?: object): NavigationTarget => ({
  name: Routes.MainAppSection,
  params: { screen: tab, ...(screen && { params: { screen, initial: false, params } }) },
});

export const openInTab = (tab: TabName, screen?: RouteName, params?: object): void => {
  const target = inTab(tab, screen, params);
  ReactNavigationHelper.navigate(target.name, target.params);
};

export const inHomeTab = (screen: RouteName, params?: object): NavigationTarget =>
  inTab(Routes.Accueil, screen, params);

/** A tab on its first screen, whatever was open there. */
export const atHub = (tab: TabName): NavigationTarget => ({
  name: Routes.MainAppSection,
  params: { screen: tab, params: { screen: HUBS[tab] } },
});

export const HOME = inTab(Routes.Accueil);

export const openHome = (): void => openInTab(Routes.Accueil);

/** The operations of an account, which the screen around their tabs wants to know too. */
export const atOperationsOf = (account: object): NavigationTarget =>
  inHomeTab(Routes.OperationsDetail, { screen: Routes.CurrentOperations, params: account, ...account });
