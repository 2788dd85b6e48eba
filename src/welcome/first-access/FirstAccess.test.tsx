/*
 * Tests the button that leads to the accounts: where a press goes, when the button is busy, and
 * what appears if the bank refuses. `show` renders the screen in a navigation stack and returns
 * the connection to the sandbox bank, through which a test signs in, holds back an answer or makes
 * a request fail.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { noteCustomer } from '@/shared/session/session';
import { connectToBank } from '../../../sandbox/testing';
import { FirstAccess } from './FirstAccess';

const Stack = createNativeStackNavigator();

const show = () => {
  // Comes first, so that the connection is in place before the store and the screen exist.
  const connection = connectToBank();
  createRootStore();
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <ModalContextProvider>
          <Stack.Navigator>
            <Stack.Screen name={Routes.FirstAccessSection} component={FirstAccess} />
            <Stack.Screen name={Routes.MainAppSection}>{() => null}</Stack.Screen>
            <Stack.Screen name={Routes.VKAuthentication}>{() => null}</Stack.Screen>
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );
  return connection;
};

/**
 * Looks the button up at each call, so a check after a navigation sees what is on the screen by
 * then.
 */
const access = () => screen.getByRole('button', { name: 'Accéder à mes comptes' });

test('a customer who is still signed in goes straight to their accounts', async () => {
  const { signIn } = show();
  signIn('10000001');
  noteCustomer();
  fireEvent.press(access());
  await waitFor(() =>
    expect(ReactNavigationHelper.getCurrentRoute()).toMatchObject({
      name: Routes.MainAppSection,
      params: { screen: Routes.Accueil },
    }),
  );
});

test('the button is busy during the level check, but no longer after a return from the sign-in', async () => {
  const { hold } = show();
  // Keeps the answer back, because the busy state lasts only while the check is running.
  const release = hold('auth_info.json');
  fireEvent.press(access());
  expect(access()).toBeBusy();

  // The answer is still held during this detour, so only the return itself can end the busy state.
  act(() => ReactNavigationHelper.push(Routes.VKAuthentication));
  act(() => ReactNavigationHelper.back());
  expect(access()).not.toBeBusy();
  // Lets the answer through inside `act`, so that the updates it causes are handled before the
  // test ends.
  await act(async () => release());
});

test('shows a message if the bank refuses the level check', async () => {
  const { bank } = show();
  bank.switches.fail('auth_info.json', { raison: 'err_tech' });
  fireEvent.press(access());
  expect(await screen.findByText(/momentanément indisponible/)).toBeOnTheScreen();
});
