/*
 * Mounts a small navigation tree of two tabs, each with its own stack, and checks where the button
 * of the confirmation screen leads. The real confirmation lies in the second tab's stack, and the
 * hubs render nothing, since the test compares route names alone. `ReactNavigationHelper` drives
 * the tree and reads its state, which works because the container receives its `navigationRef`.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import { ChangeCodeSecretSuccess } from './ChangeCodeSecretSuccess';

const Nothing = () => null;
const Tab = createBottomTabNavigator();
const Home = makeStack(Routes.HomeHub, [{ route: Routes.HomeHub, screen: Nothing }]);
const Others = makeStack(Routes.OthersHub, [
  { route: Routes.OthersHub, screen: Nothing },
  { route: Routes.ChangeSecretCodeSuccess, screen: ChangeCodeSecretSuccess },
]);
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name={Routes.Accueil} component={Home} />
    <Tab.Screen name={Routes.Autres} component={Others} />
  </Tab.Navigator>
);
const Root = makeStack(Routes.MainAppSection, [{ route: Routes.MainAppSection, screen: Tabs }]);

/**
 * The outer `screen` picks the tab and the inner `params` go on to that tab's stack. The async
 * `act` lets the navigation settle before the next line looks at it.
 */
const openTab = (screenName: string, params?: object) =>
  act(async () => ReactNavigationHelper.navigate(Routes.MainAppSection, { screen: screenName, params }));
const current = () => ReactNavigationHelper.getCurrentRoute()?.name;

test('shows the menu when the customer returns to this tab, not the old confirmation', async () => {
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <Root />
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // With `initial: false` the hub is laid below the confirmation, so the stack has a menu to go
  // back to.
  await openTab(Routes.Autres, { screen: Routes.ChangeSecretCodeSuccess, initial: false });
  fireEvent.press(screen.getByRole('button', { name: "Retour à l'accueil" }));
  expect(current()).toBe(Routes.HomeHub);
  // Names no screen inside the tab, so the tab shows whatever its stack has on top.
  await openTab(Routes.Autres);
  expect(current()).toBe(Routes.OthersHub);
});
