import { ReactNavigationHelper } from '@zq/core';
import { Routes, type ParametersOf, type RouteName } from './routes';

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

/** As the bank tells them: what is null is not given to the screen, whose default values take its place. */
type Given<Name extends RouteName> = {
  [Field in keyof ParametersOf<Name>]: ParametersOf<Name>[Field] | null;
};

/**
 * A screen over the first one of its tab: without that one beneath it, the tab would be locked on the screen. Without a
 * screen, the tab as the customer left it.
 */
export const inTab = <Name extends RouteName>(
  tab: TabName,
  screen?: Name,
  params?: Given<Name>,
): NavigationTarget => ({
  name: Routes.MainAppSection,
  params: {
    screen: tab,
    ...(screen && { params: { screen, initial: false, params: params && withoutNulls(params) } }),
  },
});

export const openInTab = <Name extends RouteName>(
  tab: TabName,
  screen?: Name,
  params?: Given<Name>,
): void => {
  const target = inTab(tab, screen, params);
  ReactNavigationHelper.navigate(target.name, target.params);
};

export const inHomeTab = <Name extends RouteName>(screen: Name, params?: Given<Name>): NavigationTarget =>
  inTab(Routes.Accueil, screen, params);

/** A tab on its first screen, whatever was open there. */
export const atHub = (tab: TabName): NavigationTarget => ({
  name: Routes.MainAppSection,
  params: { screen: tab, params: { screen: HUBS[tab] } },
});

export const HOME = inTab(Routes.Accueil);

export const openHome = (): void => openInTab(Routes.Accueil);

/** The operations of an account, which the screen around their tabs wants to know too. */
export const atOperationsOf = (account: Given<'OperationsDetail'>): NavigationTarget =>
  inHomeTab(Routes.OperationsDetail, {
    screen: Routes.CurrentOperations,
    params: withoutNulls(account),
    ...account,
  });

const withoutNulls = (params: object): object =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== null));
