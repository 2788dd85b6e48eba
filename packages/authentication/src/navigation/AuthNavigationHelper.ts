import { StackActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';

const isSignIn = (route?: { name: string }) => route?.name.endsWith('Authentication') ?? false;

/** Opens and closes the sign-in screens. A new one replaces the sign-in screen in front. */
export const AuthNavigationHelper = {
  isSignIn,

  navigate: (name: string, params?: object): void => {
    if (isSignIn(ReactNavigationHelper.getCurrentRoute())) {
      ReactNavigationHelper.dispatch(StackActions.replace(name, params));
    } else {
      ReactNavigationHelper.push(name, params);
    }
  },

  isOpen: (): boolean => ReactNavigationHelper.getRootRoutes().some(isSignIn),

  /** Closes the sign-in screens over a page. An earlier one can be open below the page, and stays. */
  returnToPage: (): void =>
    ReactNavigationHelper.changeRootRoutes((routes) =>
      routes.slice(0, routes.findLastIndex((route) => !isSignIn(route)) + 1),
    ),

  /** Closes all sign-in screens, so that the customer is back on the page that needed the sign-in. */
  reset: (): void => {
    if (AuthNavigationHelper.isOpen()) {
      ReactNavigationHelper.changeRootRoutes((routes) => routes.filter((route) => !isSignIn(route)));
    }
  },
};
