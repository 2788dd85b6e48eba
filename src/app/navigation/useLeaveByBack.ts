import { useFocusEffect, type NavigationState, type PartialState } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useCallback } from 'react';
import { BackHandler, Platform } from 'react-native';
import { Routes } from '@/shared/navigation/routes';

/**
 * Makes Android's back key leave the application once there is nothing to go back to in the tabs. The screen
 * below them is for customers who haven't signed in yet, so a signed-in customer would believe that they are
 * signed out.
 */
export const useLeaveByBack = (): void =>
  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'android') {
        return undefined;
      }
      const listener = BackHandler.addEventListener('hardwareBackPress', () => {
        const screens = ReactNavigationHelper.navigationRef.getRootState()?.routes ?? [];
        // A tour ends on tabs of its own, above those where it began.
        const [tabs, laterTabs] = screens.filter(({ name }) => name === Routes.MainAppSection);
        if (laterTabs || hasWayBack(tabs?.state)) {
          return false;
        }
        BackHandler.exitApp();
        return true;
      });
      return () => listener.remove();
    }, []),
  );

/** True if the customer can go back to another tab, or to a screen below the current one. */
const hasWayBack = (tabs?: NavigationState | PartialState<NavigationState>): boolean => {
  const { routes = [], index = 0, history = [] } = tabs ?? {};
  const screens = routes[index]?.state;
  return history.length > 1 || (screens?.index ?? 0) > 0;
};
