import { CommonActions, StackActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { Routes, type RouteName } from '@/shared/navigation/routes';

const findScreen = (key: string) => {
  const root = ReactNavigationHelper.navigationRef.getRootState();
  const position = root?.routes.findIndex((route) => route.key === key) ?? -1;
  return root && position !== -1 ? { target: root.key, position, count: root.routes.length } : undefined;
};

/**
 * Removes a screen from the root stack. Screens that the customer has opened over it stay. If it is the only
 * one, the start page opens. Does nothing if the screen has already gone.
 */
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

/** Replaces a screen with another one, if it is still open. */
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

/** Passes other parameters to an open screen, which starts again with them. */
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
