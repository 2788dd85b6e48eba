import { CommonActions, type NavigationState } from '@react-navigation/native';
import { ReactNavigationHelper, storage } from '@zq/core';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type RouteName } from '@/shared/navigation/routes';

export type StackNavigation = {
  dispatch: (action: (state: NavigationState) => CommonActions.Action | null) => void;
};

/** Opens a screen of the transfers tab, wherever the customer is. The tab's hub stays below it. */
export const openInTransfers = (screen: RouteName, params?: object): void =>
  openInTab(Routes.Virements, screen, params);

/** Does the same, but closes everything else in the tab, so that the screen stands directly above the hub. */
export const openOnTransfersHub = (screen: RouteName, params?: object): void =>
  openAbove((open) => [open.find(isHub) ?? HUB], screen, params);

type OpenScreen = { name: string; key?: string; params?: object };

const HUB: OpenScreen = { name: Routes.TransfersHub };
const isHub = ({ name }: OpenScreen) => name === HUB.name;

/**
 * Opens a screen of the transfers tab, wherever the customer is. `keep` chooses which of the open screens
 * stay below it.
 *
 * An open stack is reset and not replaced. Only then do the browser's arrows skip the closed steps. The
 * screen always gets parameters, even empty ones, like every screen that is opened from outside its stack.
 */
export const openAbove = (
  keep: (open: readonly OpenScreen[]) => OpenScreen[],
  screen: RouteName,
  params: object = {},
): void => {
  const stack = findTransfersStack();
  if (!stack?.key) {
    const routes = [...keep([HUB]), { name: screen, params }];
    ReactNavigationHelper.navigate(Routes.MainAppSection, {
      screen: Routes.Virements,
      params: { state: { index: routes.length - 1, routes } },
    });
    return;
  }
  const target = stack.key;
  const routes = keep(stack.routes);
  const reset = CommonActions.reset({ ...stack, index: routes.length - 1, routes });
  ReactNavigationHelper.dispatch({ ...reset, target });
  // `reset` ignores the `initialParams` of the screen, `navigate` adds them.
  ReactNavigationHelper.dispatch({ ...CommonActions.navigate(screen, params), target });
  ReactNavigationHelper.navigate(Routes.MainAppSection, { screen: Routes.Virements });
};

/** Returns the open screens of the transfers tab, the hub first. */
export const screensInTransfers = (): readonly OpenScreen[] => findTransfersStack()?.routes ?? [];

/** Closes the screens of the transfers tab with these keys. The customer stays where they are. */
export const closeInTransfers = (...keys: (string | undefined)[]): void =>
  changeTransfers((open) => open.filter(({ key }) => !keys.includes(key)));

/** Starts open screens of the transfers tab again. The customer stays where they are. */
export const restartInTransfers = (isOutdated: (screen: OpenScreen) => boolean): void =>
  changeTransfers((open) =>
    // A screen without a key gets a new one, so it is created again.
    open.map((screen) => (isOutdated(screen) ? { name: screen.name, params: screen.params } : screen)),
  );

const changeTransfers = (change: (open: readonly OpenScreen[]) => OpenScreen[]): void => {
  const stack = findTransfersStack();
  const open: readonly OpenScreen[] = stack?.routes ?? [];
  const routes = change(open);
  const isChanged = routes.length < open.length || routes.some((screen, place) => screen !== open[place]);
  if (stack?.key && routes.length > 0 && isChanged) {
    const reset = CommonActions.reset({ ...stack, index: routes.length - 1, routes });
    ReactNavigationHelper.dispatch({ ...reset, target: stack.key });
  }
};

const findTransfersStack = () => {
  const tabs = ReactNavigationHelper.getRootRoutes().find(
    ({ name }) => name === Routes.MainAppSection,
  )?.state;
  return tabs?.routes.find(({ name }) => name === Routes.Virements)?.state;
};

/** Closes all screens above the hub. */
export const resetNavigation = (navigation: StackNavigation): void =>
  cutStackBackTo(navigation, Routes.TransfersHub);

/** Closes all screens above the first one with this name. If there is none, nothing closes. */
export const cutStackBackTo = (navigation: StackNavigation, name: RouteName): void =>
  navigation.dispatch((state) => {
    const place = state.routes.findIndex((route) => route.name === name);
    const routes = place < 0 ? state.routes : state.routes.slice(0, place + 1);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });

/**
 * Reads now whether the customer has one of these rights. Returns a function that passes the answer to a
 * callback.
 */
export const checkOneOfTheseRights = (...rights: string[]) => {
  const isAllowed = storage.User.utils.hasOneOfTheseRights(...rights);
  return <Result>(callback: (isAllowed: boolean) => Result): Result => callback(isAllowed);
};
