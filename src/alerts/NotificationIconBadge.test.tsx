/*
 * Checks the badge's count, its role and where a press leads, with the app's stores and a
 * navigator around it and the sandbox bank behind them. Each test goes through open, which signs a
 * customer in, trims their alerts, draws the badge and only then fetches, so the badge has to
 * react to alerts that arrive after its first drawing.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { connectToBank } from '../../sandbox/testing';
import { Routes } from '@/navigation/routes';
import { StoresContext } from '@/store/access';
import { createRootStore } from '@/store/RootStore';
import { NotificationIconBadge } from './NotificationIconBadge';

const Stack = createNativeStackNavigator();

const open = async (alertCount: number, pressable = true) => {
  const customer = connectToBank().signIn('10000001');
  // The bank must hold the shortened list before the fetch below: slice(0, 1) leaves the first
  // alert, whose id the first test expects in the route.
  customer.alerts = customer.alerts.slice(0, alertCount);
  const stores = createRootStore();
  render(
    themeWrapper(
      <StoresContext.Provider value={stores}>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name={Routes.HomeHub}>
              {() => (
                <NotificationIconBadge
                  kind="light"
                  analyticClickName="AccueilNavbarIconNotification"
                  pressable={pressable}
                />
              )}
            </Stack.Screen>
            <Stack.Screen name={Routes.MainAppSection}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  await act(() => stores.alerteStore.fetchNouvellesAlertes());
  return customer.alerts[0];
};

test('the bell opens the only new alert, or all of them, and then has nothing new', async () => {
  const alert = await open(1);
  expect(screen.getByText('1')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Centre de notifications' }));
  expect(ReactNavigationHelper.getCurrentRoute()?.params).toMatchObject({
    params: { screen: 'NotificationsDetail', params: { idAlerte: String(alert.id) } },
  });
  // The home screen now lies under the opened one, where a plain query would find nothing even if
  // the count were still drawn.
  expect(screen.queryByText('1', { includeHiddenElements: true })).toBeNull();
  // The second open draws another container on the same navigationRef, so the first has to go
  // before it.
  screen.unmount();

  await open(2);
  fireEvent.press(screen.getByRole('button', { name: 'Centre de notifications' }));
  expect(ReactNavigationHelper.getCurrentRoute()?.params).toMatchObject({
    params: { screen: 'Notifications' },
  });
});

test('in a tile that is pressed as a whole it is a picture', async () => {
  await open(2, false);
  expect(screen.getByRole('image', { name: 'Centre de notifications' })).toHaveTextContent('2');
});
