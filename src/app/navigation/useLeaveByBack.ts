import { useFocusEffect, type NavigationState, type PartialState } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { useCallback } from 'react';
import { BackHandler, Platform } from 'react-native';
import { Routes } from '@/shared/navigation/routes';

/**
 * Where a customer began, Android's back key leaves the application, as it does everywhere. The page beneath the tabs
 * is for those who have yet to sign in: who saw it would take themselves for signed out.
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

/** To a tab that was used before, or to a screen beneath the one in sight. */
const hasWayBack = (tabs?: NavigationState | PartialState<NavigationState>): boolean => {
  const { routes = [], index = 0, history = [] } = tabs ?? {};
  const screens = routes[index]?.state;
  return history.length > 1 || (screens?.index ?? 0) > 0;
};
