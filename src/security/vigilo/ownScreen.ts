import { CommonActions, StackActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { Routes, type RouteName } from '@/shared/navigation/routes';

const findScreen = (key: string) => {
  const root = ReactNavigationHelper.navigationRef.getRootState();
  const position = root?.routes.findIndex((route) => route.key === key) ?? -1;
  return root && position !== -1 ? { target: root.key, position, count: root.routes.length } : undefined;
};

/** Takes a screen off the root stack. What the customer has gone on to from there stays; once it has gone this does nothing. */
export const leaveScreen = (key: string): void => {
  const found = findScreen(key);
  if (found && found.position < found.count - 1) {
    ReactNavigationHelper.changeRootRoutes((routes) => routes.filter((route) => route.key !== key));
  } else if (found?.position === 0) {
    ReactNavigationHelper.navigate(Routes.AppEntryLoading);
  } else if (found) {
    ReactNavigationHelper.dispatch({ ...StackActions.pop(), target: found.target });
  }
};

/** Puts another screen in the place of one that is still there. */
export const replaceScreen = (key: string, name: RouteName, params: object): void => {
  const found = findScreen(key);
  if (found) {
    ReactNavigationHelper.dispatch({
      ...StackActions.replace(name, params),
      source: key,
      target: found.target,
    });
  }
};

/** Has a screen begin anew with other parameters. */
export const reopenScreen = (key: string, params: object): void => {
  const found = findScreen(key);
  if (found) {
    ReactNavigationHelper.dispatch({
      ...CommonActions.replaceParams(params),
      source: key,
      target: found.target,
    });
  }
};
