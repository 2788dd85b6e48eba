import { CommonActions, StackActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';

const isSignInRoute = (name?: string) => name?.endsWith('Authentication') ?? false;

/** Keeps at most one sign-in screen on the stack. */
export const AuthNavigationHelper = {
  navigate: (name: string, params?: object): void => {
    if (isSignInRoute(ReactNavigationHelper.getCurrentRoute()?.name)) {
      ReactNavigationHelper.dispatch(StackActions.replace(name, params));
    } else {
      ReactNavigationHelper.push(name, params);
    }
  },

  /** Takes every sign-in screen off the stack: the customer is back on the page that asked. */
  reset: (): void => {
    const root = ReactNavigationHelper.isReady() && ReactNavigationHelper.navigationRef.getRootState();
    if (!root || !root.routes.some(({ name }) => isSignInRoute(name))) {
      return;
    }
    const routes = root.routes.filter(({ name }) => !isSignInRoute(name));
    const reset = CommonActions.reset({ ...root, routes, index: routes.length - 1 });
    ReactNavigationHelper.dispatch({ ...reset, target: root.key });
  },
};
