import { CommonActions, type NavigationState } from '@react-navigation/native';
import { ReactNavigationHelper, storage } from '@zq/core';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type RouteName } from '@/shared/navigation/routes';

export type StackNavigation = {
  dispatch: (action: (state: NavigationState) => CommonActions.Action | null) => void;
};

/** Opens a screen of the transfers tab, wherever the customer is; the hub stays beneath it. */
export const openInTransfers = (screen: RouteName, params?: object): void =>
  openInTab(Routes.Virements, screen, params);

/** Opens it directly on the hub: whatever else was open in the tab is gone. */
export const openOnTransfersHub = (screen: RouteName, params?: object): void =>
  openAbove((open) => [open.find(isHub) ?? HUB], screen, params);

type OpenScreen = { name: string; key?: string; params?: object };

const HUB: OpenScreen = { name: Routes.TransfersHub };
const isHub = ({ name }: OpenScreen) => name === HUB.name;

/**
 * Opens a screen of the transfers tab, wherever the customer is, above what is kept of the screens that are open there.
 * A stack that is there keeps its identity, for a browser only forgets the steps that it sees closing. As with any
 * place that is asked for from elsewhere, the screen is given parameters, be they empty.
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
  // Only so does the screen get what its own row gives it.
  ReactNavigationHelper.dispatch({ ...CommonActions.navigate(screen, params), target });
  ReactNavigationHelper.navigate(Routes.MainAppSection, { screen: Routes.Virements });
};

/** What is open in the transfers tab, from its hub on. */
export const screensInTransfers = (): readonly OpenScreen[] => findTransfersStack()?.routes ?? [];

/** Closes screens of the transfers tab, and leaves the customer where they are. */
export const closeInTransfers = (...keys: (string | undefined)[]): void => {
  const stack = findTransfersStack();
  const routes: OpenScreen[] = stack?.routes.filter(({ key }) => !keys.includes(key)) ?? [];
  if (stack?.key && routes.length > 0 && routes.length < stack.routes.length) {
    const reset = CommonActions.reset({ ...stack, index: routes.length - 1, routes });
    ReactNavigationHelper.dispatch({ ...reset, target: stack.key });
  }
};

const findTransfersStack = () => {
  const { navigationRef, isReady } = ReactNavigationHelper;
  const root = isReady() ? navigationRef.getRootState() : undefined;
  const tabs = root?.routes.find(({ name }) => name === Routes.MainAppSection)?.state;
  return tabs?.routes.find(({ name }) => name === Routes.Virements)?.state;
};

/** Closes what lies above the hub. */
export const resetNavigation = (navigation: StackNavigation): void =>
  cutStackBackTo(navigation, Routes.TransfersHub);

/** Closes what lies above the first screen of that name; a stack without it stays as it is. */
export const cutStackBackTo = (navigation: StackNavigation, name: RouteName): void =>
  navigation.dispatch((state) => {
    const place = state.routes.findIndex((route) => route.name === name);
    const routes = place < 0 ? state.routes : state.routes.slice(0, place + 1);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });

/** Asks for the customer's rights now, and tells the answer when it is wanted. */
export const checkOneOfTheseRights = (...rights: string[]) => {
  const isAllowed = storage.User.utils.hasOneOfTheseRights(...rights);
  return <Result>(callback: (isAllowed: boolean) => Result): Result => callback(isAllowed);
};
