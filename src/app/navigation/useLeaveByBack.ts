import type { NavigationState, PartialState } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { BackHandler } from 'react-native';
import { Routes } from '@/shared/navigation/routes';
import { useHardwareBackInFront } from '@/shared/navigation/useHardwareBack';

/**
 * Makes Android's back key leave the application once there is nothing to go back to in the tabs. The screen
 * below them is for customers who haven't signed in yet, so a signed-in customer would believe that they are
 * signed out.
 */
export const useLeaveByBack = (): void =>
  useHardwareBackInFront(() => {
    // A tour ends on tabs of its own, above those where it began.
    const [tabs, laterTabs] = ReactNavigationHelper.getRootRoutes().filter(
      ({ name }) => name === Routes.MainAppSection,
    );
    if (laterTabs || hasWayBack(tabs?.state)) {
      return false;
    }
    BackHandler.exitApp();
    return true;
  });

/** True if the customer can go back to another tab, or to a screen below the current one. */
const hasWayBack = (tabs?: NavigationState | PartialState<NavigationState>): boolean => {
  const { routes = [], index = 0, history = [] } = tabs ?? {};
  const screens = routes[index]?.state;
  return history.length > 1 || (screens?.index ?? 0) > 0;
};
