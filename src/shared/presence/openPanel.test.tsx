/*
 * Checks when a panel from openPanel shows, hides and closes as the customer moves between
 * screens. Before each test, a small stack goes from Hub to Account and opens the panel there, so
 * the panel belongs to Account. Fake timers must be on before the rendering, because move advances
 * them after each step.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { Text } from 'react-native';
import { Routes } from '../navigation/routes';
import { openPanel } from './openPanel';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const { navigate, back, navigationRef } = ReactNavigationHelper;

const isOpen = () => screen.queryByText('Remboursements') !== null;
const move = async (go: () => void) => {
  await act(async () => go());
  act(() => jest.advanceTimersByTime(1000));
};

beforeEach(async () => {
  jest.useFakeTimers();
  render(
    themeWrapper(
      <NavigationContainer ref={navigationRef}>
        <ModalContextProvider>
          <Stack.Navigator initialRouteName="Hub">
            <Stack.Screen name="Hub" component={Empty} />
            <Stack.Screen name="Account" component={Empty} />
            <Stack.Screen name={Routes.VKAuthentication} component={Empty} />
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );
  await move(() => navigate('Account'));
  await move(() => openPanel({ uniqueID: 'refunds', modalChildren: <Text>Remboursements</Text> }));
  // Throws if the panel is missing. Otherwise the tests that expect it closed could pass without
  // its ever having opened.
  screen.getByText('Remboursements');
});

afterEach(() => jest.useRealTimers());

test('a panel closes with its screen', async () => {
  await move(back);
  expect(isOpen()).toBe(false);
  // This Account is a new screen with another key, so the old panel doesn't belong to it.
  await move(() => navigate('Account'));
  expect(isOpen()).toBe(false);
});

test('a panel comes back after a sign-in over its screen', async () => {
  await move(() => navigate(Routes.VKAuthentication));
  expect(isOpen()).toBe(false);
  await move(back);
  expect(isOpen()).toBe(true);

  await move(() => navigate(Routes.VKAuthentication));
  // Account goes away while the sign-in hides the panel, so no screen is left for it to come back
  // to.
  await move(() => navigationRef.resetRoot({ routes: [{ name: 'Hub' }] }));
  expect(isOpen()).toBe(false);
});

test('a panel that was closed does not come back', async () => {
  fireEvent.press(screen.getByRole('button', { name: 'Fermer la modal' }));
  // The first navigation after the press makes openPanel stop following, so going back has nothing
  // to show again.
  await move(() => navigate(Routes.VKAuthentication));
  await move(back);
  expect(isOpen()).toBe(false);
});
