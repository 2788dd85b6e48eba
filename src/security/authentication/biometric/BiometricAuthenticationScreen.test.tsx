/*
 * Plays whole biometric sign-ins against the sandbox bank, from the task to the screen. `open`
 * prepares storage, sensor and token, mounts a navigator that begins on an empty screen, and
 * starts the task, which brings up the screen under test. The tests then compare the task's
 * outcome with what the customer sees and what the stores have kept.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import type { ComponentType } from 'react';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { connectToBank } from '../../../../sandbox/testing';
import { biometricAuthenticationTask } from '../tasks/biometricAuthenticationTask';
import { BiometricApi } from './BiometricApi';
import { BiometricAuthenticationScreen } from './BiometricAuthenticationScreen';

const Stack = createNativeStackNavigator();
const procedure = { type_proc: 'authbio', priorite: 1 };

/** Opens the screen by its procedure, on a phone with a valid key. The prompt ends with `answer`. */
const open = async (answer: string, refuse?: { raison: string }) => {
  const connection = connectToBank();
  const stores = createRootStore();
  const { world } = connection.bank;
  // Clearing comes first, so that the count of sign-ins starts afresh and the profile set on the
  // next line survives.
  storage.User.clearAll();
  storage.User.setItem('idProfileBio', 'profile');
  globalThis.__platform!.biometricSensor = { type: 'ANDROID_BIOMETRIC', answer };
  const customer = world.customer('10000001')!;
  // Goes through the real `BiometricApi`, which files the token under `idProfileBio`. That
  // identifier must therefore be set before this line.
  await BiometricApi.saveTokenBioDatas(world.deviceKeys.renew(customer, world.deviceKeys.agree(customer)));
  // The refusal must be in place before the task starts, because the screen signs in as soon as it
  // shows.
  if (refuse) {
    connection.refuseSignIn(refuse);
  }

  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <ModalContextProvider>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={Routes.AppEntryLoading}>{() => null}</Stack.Screen>
            <Stack.Screen
              name={Routes.BiometricAuthentication}
              component={BiometricAuthenticationScreen as ComponentType<object>}
            />
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );
  let outcome: Promise<unknown> = Promise.resolve();
  await act(async () => {
    // The promise is kept and not awaited here: it can stay pending until a test has closed a
    // message.
    outcome = biometricAuthenticationTask('https://bank.test').start({
      chgtnivauth: { cible: '300', courant: '0', list_proc: [procedure] },
      procedure,
      lastCanceledProcedureType: '',
    });
  });
  // Wrapped in an object on purpose. An async function that returned the bare promise would wait
  // for it, and the refusal test could never press "Fermer".
  return { outcome, stores };
};

test('signs in a customer who is recognised, counts the sign-in and measures its time', async () => {
  const { outcome, stores } = await open('recognised');
  expect(await act(() => outcome)).toMatchObject({ donnees: { code_etoile: '******01' } });
  // The screen doesn't make the task wait for all its follow-up work, hence `waitFor` instead of a
  // direct check.
  await waitFor(() => expect(storage.User.getItem('connexionCount')).toBe(1));
  expect(stores.lastCnxStore.lastConnexionDate).not.toBeNull();
  expect(stores.performanceStore.traces).toHaveProperty('auth_bio');
});

test('a customer who declines goes on with the next procedure, without a message', async () => {
  const { outcome, stores } = await open('cancelled');
  expect(await act(() => outcome)).toBe('CANCELED');
  expect(screen.queryByRole('button', { name: 'Fermer' })).toBeNull();
  // A cancelled sign-in must drop its trace, or the time the customer spent on the prompt would
  // count as a measurement.
  expect(stores.performanceStore.traces).not.toHaveProperty('auth_bio');
});

test('shows a refusal before the next procedure begins', async () => {
  const { outcome } = await open('recognised', { raison: 'forbidden_terminal' });
  // Matches only part of the text, because the refusal's sentence is followed by the advice to use
  // the secret code.
  expect(await screen.findByText(/n'est plus autorisée sur cet appareil/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Fermer' }));
  expect(await act(() => outcome)).toBe('CANCELED');
});
