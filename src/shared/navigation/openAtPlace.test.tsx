/*
 * Builds a small copy of the application's navigation, a root stack around lazy tabs around a
 * stack, and opens a screen three levels down while the tabs have yet to load. It then checks the
 * focused screen, its parameters and the way back.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useFocusEffect } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import { ReactNavigationHelper } from '@zq/core';
import { useCallback } from 'react';
import { lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import { makeStack } from './stackScreens';

test('opens a place inside tabs whose code isn’t loaded yet, over the first screen of its tab', async () => {
  const focused = jest.fn();
  const Empty = () => null;
  const Settings = () => {
    useFocusEffect(useCallback(() => focused(), []));
    return null;
  };
  const Others = makeStack(Routes.OthersHub, [
    { route: Routes.OthersHub, screen: Empty },
    { route: Routes.GaugeSettings, screen: Settings },
  ]);
  const Tab = createBottomTabNavigator<Record<string, object | undefined>>();
  // The loader is asynchronous, so no tab navigator exists yet when `navigate` runs.
  const Tabs = lazyScreen(async () => () => (
    <Tab.Navigator>
      <Tab.Screen name={Routes.Accueil} component={Empty} />
      <Tab.Screen name={Routes.Autres} component={Others} />
    </Tab.Navigator>
  ));
  const Root = makeStack(Routes.GaugeHome, [
    { route: Routes.GaugeHome, screen: Empty },
    { route: Routes.MainAppSection, screen: Tabs },
  ]);
  const { navigate, back, getCurrentRoute, navigationRef } = ReactNavigationHelper;
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );

  // `initial: false` asks for the tab's first screen below this one. The routes of the tab become
  // OthersHub, then GaugeSettings with id 2.
  const place = { screen: Routes.GaugeSettings, params: { id: 2 }, initial: false };
  act(() => navigate(Routes.MainAppSection, { screen: Routes.Autres, params: place }));
  // A count of one also shows that the page doesn't gain focus a second time once the tabs have
  // loaded.
  await waitFor(() => expect(focused).toHaveBeenCalledTimes(1));
  expect(getCurrentRoute()).toMatchObject({ name: Routes.GaugeSettings, params: { id: 2 } });
  act(() => back());
  expect(getCurrentRoute()?.name).toBe(Routes.OthersHub);
});
