import { StackActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';

const isSignIn = (route?: { name: string }) => route?.name.endsWith('Authentication') ?? false;

/** Keeps at most one sign-in screen on the stack. */
export const AuthNavigationHelper = {
  isSignIn,

  navigate: (name: string, params?: object): void => {
    if (isSignIn(ReactNavigationHelper.getCurrentRoute())) {
      ReactNavigationHelper.dispatch(StackActions.replace(name, params));
    } else {
      ReactNavigationHelper.push(name, params);
    }
  },

  isOpen: (): boolean => getRoot()?.routes.some(isSignIn) ?? false,

  /** Takes every sign-in screen off the stack: the customer is back on the page that asked. */
  reset: (): void => {
    if (AuthNavigationHelper.isOpen()) {
      ReactNavigationHelper.changeRootRoutes((routes) => routes.filter((route) => !isSignIn(route)));
    }
  },
};

const getRoot = () =>
  ReactNavigationHelper.isReady() ? ReactNavigationHelper.navigationRef.getRootState() : undefined;
