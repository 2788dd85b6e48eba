/*
 * Runs useLeaveByBack inside real navigators and follows Android's back key through them. A start
 * page lies below the tabs, as in the application, and the Accueil tab holds a stack of two
 * screens. The native key is replaced by a list of captured listeners, and exitApp by a mock that
 * counts the attempts to leave.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper } from '@zq/core';
import { BackHandler, Platform } from 'react-native';
import { makeStack } from '@/shared/navigation/stackScreens';
import { useLeaveByBack } from './useLeaveByBack';

const Empty = () => null;
const Home = makeStack('HomeHub', [
  { route: 'HomeHub', screen: Empty },
  { route: 'RIB', screen: Empty },
]);
const Tab = createBottomTabNavigator();
const Tabs = () => {
  useLeaveByBack();
  return (
    <Tab.Navigator backBehavior="history" screenOptions={{ headerShown: false }}>
      <Tab.Screen name="Accueil" component={Home} />
      <Tab.Screen name="Cartes" component={Empty} />
    </Tab.Navigator>
  );
};
const Root = makeStack('GaugeHome', [
  { route: 'GaugeHome', screen: Empty },
  { route: 'MainAppSection', screen: Tabs },
]);

const { navigate, getCurrentRoute, navigationRef } = ReactNavigationHelper;

test("Android's back key returns over screens and tabs to the first page, and then leaves the application", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const leave = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {});
  // New listeners go to the front, because React Native asks the latest one first and stops at the
  // first that returns true.
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.unshift(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  /** Presses the key. If no listener handles it, the navigation library goes back by itself. */
  const pressBack = () =>
    act(() => {
      if (!listeners.some((listener) => listener({} as never)) && navigationRef.canGoBack()) {
        navigationRef.goBack();
      }
    });

  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
  act(() => navigate('MainAppSection'));
  act(() => navigate('RIB'));
  act(() => navigate('Cartes'));
  const places = [1, 2, 3].map(() => {
    pressBack();
    return getCurrentRoute()?.name;
  });
  // The first press returns from Cartes to Accueil, where RIB is still open. The second closes
  // RIB. At the third, no way back is left in the tabs, so the hook leaves the application and the
  // page stays.
  expect(places).toEqual(['RIB', 'HomeHub', 'HomeHub']);
  expect(leave).toHaveBeenCalledTimes(1);

  // A finished tour leaves a second set of tabs above the first.
  act(() => navigationRef.dispatch(StackActions.push('MainAppSection', { screen: 'Cartes' })));
  // With two sets of tabs the hook returns false, so the key removes the upper set.
  pressBack();
  expect(getCurrentRoute()?.name).toBe('HomeHub');
  expect(leave).toHaveBeenCalledTimes(1);
});
