/*
 * Renders the Others screen in a real navigator with real stores, and checks its confirmation, its
 * start with a failing key store, and its sections. Each test prepares storage and mocks first and
 * then calls `open`, which signs in a customer, renders, and lets pending promises settle. The
 * timers are fake, so the tests move the time themselves.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AnalyticsContextProvider } from '@zq/analytics';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper, SDKContext, storage } from '@zq/core';
import { crashlytics } from '@zq/platform';
import * as SecureStore from 'expo-secure-store';
import type { ContextType } from 'react';
import { createMMKV } from 'react-native-mmkv';
import { createRootStore } from '@/app/store/RootStore';
import { analyticsConstant } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../sandbox/testing';
import { Others } from './Others';

const Stack = createNativeStackNavigator();

const open = async () => {
  connectToBank().signIn('10000001');
  render(
    themeWrapper(
      <SDKContext.Provider value={{ userAgent: 'agent' } as ContextType<typeof SDKContext>}>
        <AnalyticsContextProvider value={analyticsConstant}>
          <StoresContext.Provider value={createRootStore()}>
            <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
              <Stack.Navigator>
                <Stack.Screen name={Routes.OthersHub} component={Others as never} />
              </Stack.Navigator>
            </NavigationContainer>
          </StoresContext.Provider>
        </AnalyticsContextProvider>
      </SDKContext.Provider>,
    ),
  );
  // Waits until the device has reported its sensor.
  await act(async () => {});
};

// Must come before `open`, since timers that the screen starts under the real clock wouldn't obey
// advanceTimersByTime.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('shows a confirmation after each save of the gauge settings', async () => {
  await open();
  const confirmation = () => screen.queryByText('Vos modifications ont été enregistrées avec succès.');
  expect(confirmation()).toBeNull();
  act(() => jest.advanceTimersByTime(1_000));
  // Two rounds, because the second navigation carries the same parameters as the first and must
  // still bring the confirmation back.
  for (const _save of ['first', 'second']) {
    // The route is already open, so this changes its parameters and opens no second screen.
    act(() => ReactNavigationHelper.navigate(Routes.OthersHub, { saveGaugeSettings: true }));
    act(() => jest.advanceTimersByTime(1_500));
    expect(confirmation()).toBeOnTheScreen();
    // Together with the step before, 4,000 ms have passed since the navigation. The message has to
    // be visible at 1,500 ms and gone by now.
    act(() => jest.advanceTimersByTime(2_500));
    expect(confirmation()).toBeNull();
  }
});

test('opens although the phone refuses its key store, which has the profiles', async () => {
  createMMKV({ id: 'profile-storage-encrypted' });
  const keyStore = jest.spyOn(SecureStore, 'setItem').mockImplementation(() => {
    throw new Error('User interaction is not allowed.');
  });
  // Switches on every boolean flag. It has to precede `open`, so that the first render already
  // sees the flags.
  const isOn = jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  await open();
  // The pattern leaves out the verb at the start of the label, so it fits the section whether it
  // is open or closed.
  expect(screen.getByRole('button', { name: /la section Profil et sécurité/ })).toBeOnTheScreen();
  // Proves that the refusal took place. Without it, the test would also pass if nothing had
  // written to the key store.
  expect(keyStore).toHaveBeenCalled();
  isOn.mockRestore();
  keyStore.mockRestore();
});

test('keeps closed sections closed, and reports a problem after a long press on the version', async () => {
  // Stored before the screen opens, so that the first render finds section3 closed. The press
  // below must turn that entry to true and leave section1 as it is.
  storage.User.setItem('othersPageSections', { section1: true, section3: false });
  const recordError = jest.spyOn(crashlytics, 'recordError').mockReturnValue();
  await open();
  expect(screen.getByRole('button', { name: 'Déplier la section Profil et sécurité' })).toBeCollapsed();
  fireEvent.press(screen.getByRole('button', { name: 'Déplier la section Profil et sécurité' }));
  expect(storage.User.getItem('othersPageSections')).toEqual({ section1: true, section3: true });

  fireEvent(screen.getByText(/^v\. /), 'longPress');
  // Comparing the whole list also proves that there was exactly one report, so an unexpected error
  // during the test would fail here.
  expect(recordError.mock.calls.map(([error]) => (error as Error).message)).toEqual(['User problem report']);
});
