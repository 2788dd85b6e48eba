import { Routes, type RouteName } from './routes';

export type NavigationTarget = { name: RouteName; params: object };

/** A screen over the first one of its tab, so that going back returns to that. */
export const inTab = (tab: RouteName, screen: RouteName, params?: object): NavigationTarget => ({
  name: Routes.MainAppSection,
  params: { screen: tab, params: { screen, initial: false, params } },
});

export const inHomeTab = (screen: RouteName, params?: object): NavigationTarget =>
  inTab(Routes.Accueil, screen, params);

/** The operations of an account, which the screen around their tabs wants to know too. */
export const atOperationsOf = (account: object): NavigationTarget =>
  inHomeTab(Routes.OperationsDetail, { screen: Routes.CurrentOperations, params: account, ...account });
