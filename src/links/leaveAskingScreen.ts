import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { startAnew } from './arrival';

type AskingRoute = { key: string; params?: object };

/** The screen that asked for a place shows nothing of its own: once the sign-in has ended, nobody may stay on it. */
export const leaveAskingScreen = (asked?: AskingRoute): void => {
  const root = ReactNavigationHelper.navigationRef.getRootState();
  // A newer link gives the same screen other parameters, and its own sign-in.
  const asking = root?.routes.find((route) => route.key === asked?.key && route.params === asked.params);
  if (!root || !asking) {
    return;
  }
  if (root.routes.at(-1) !== asking) {
    // The place lies over it: going back must not lead to it.
    ReactNavigationHelper.changeRootRoutes((routes) => routes.filter(({ key }) => key !== asking.key));
  } else if (asking.name === Routes.AppEntryLoading || root.routes.length === 1) {
    startAnew();
  } else {
    ReactNavigationHelper.back();
  }
};
