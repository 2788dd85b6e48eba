import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { endFormerSession } from '../session/session';
import { Routes, type Navigation, type ParametersOf, type RouteName } from './routes';

export type NavigationTarget = { name: RouteName; params: object };

/** First screen of each tab. */
export const HUBS = {
  [Routes.Accueil]: Routes.HomeHub,
  [Routes.Virements]: Routes.TransfersHub,
  [Routes.Cartes]: Routes.CardsHub,
  [Routes.Contact]: Routes.ContactHub,
  [Routes.Autres]: Routes.OthersHub,
} as const satisfies { [Tab in RouteName]?: RouteName };

export type TabName = keyof typeof HUBS;

/**
 * Parameters that can be null, as in the bank's answers. These are left out, so that the screen uses its
 * default values.
 */
type Given<Name extends RouteName> = {
  [Field in keyof ParametersOf<Name>]: ParametersOf<Name>[Field] | null;
};

/**
 * Returns the target for a screen inside a tab, with the tab's first screen below it. Without that one, the
 * customer could not go back, and the tab would stay on this screen. Without `screen`, the tab opens as the
 * customer left it.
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

/** Returns the screen that the parameters of a target name inside a tab. */
export const screenInTab = (params?: { params?: { screen?: string } }): string | undefined =>
  params?.params?.screen;

/** Opens a target in the tabs, even if nobody is signed in. `navigation` is that of the present screen. */
export const openTarget = (
  { name, params }: NavigationTarget,
  navigation: Pick<Navigation, 'navigate'> = ReactNavigationHelper,
): void => {
  prepareTabs();
  navigation.navigate(name, params);
};

/**
 * Call this before a page in the tabs opens. If nobody is signed in, a former session ends. Otherwise the page,
 * or the first screen of its tab, would show the data of somebody who has gone. During a sign-in, nothing ends,
 * because the session is the newcomer's.
 */
export const prepareTabs = (): void => {
  if (!AuthNavigationHelper.isOpen()) {
    void endFormerSession();
  }
};

export const openInTab = <Name extends RouteName>(tab: TabName, screen?: Name, params?: Given<Name>): void =>
  openTarget(inTab(tab, screen, params));

export const inHomeTab = <Name extends RouteName>(screen: Name, params?: Given<Name>): NavigationTarget =>
  inTab(Routes.Accueil, screen, params);

/** Returns the target for the first screen of a tab, even if another screen is open there. */
export const atHub = (tab: TabName): NavigationTarget => ({
  name: Routes.MainAppSection,
  params: { screen: tab, params: { screen: HUBS[tab] } },
});

export const HOME = inTab(Routes.Accueil);

export const openHome = (): void => openInTab(Routes.Accueil);

/**
 * Returns the target for the operations of an account. The screen and the tab inside it both need the
 * account.
 */
export const atOperationsOf = (account: Given<'OperationsDetail'>): NavigationTarget =>
  inHomeTab(Routes.OperationsDetail, {
    screen: Routes.CurrentOperations,
    params: withoutNulls(account),
    ...account,
  });

const withoutNulls = (params: object): object =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== null));
