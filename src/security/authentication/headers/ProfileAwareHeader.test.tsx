/*
 * Checks where the header's back button leads and whether the current customer survives it, which
 * depends on the route and on the answer of `onGoBack`. `showOn` mounts the header on one route
 * for a customer called Claire, `goBack` presses the button, and the tests read the resulting
 * route and profile.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { clearAllStorage, createProfile, getCurrentProfile, switchToProfile } from '@zq/multi-profile';
import { createRootStore } from '@/app/store/RootStore';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { connectToBank } from '../../../../sandbox/testing';
import { ProfileAwareHeader, type GoBack } from './ProfileAwareHeader';

const Stack = createNativeStackNavigator();

/**
 * The given route comes first in the stack, so it is the one that opens. The other two exist only
 * as destinations.
 */
const showOn = async (route: string, onGoBack?: GoBack) => {
  connectToBank();
  createRootStore();
  // Removes profiles left by an earlier test, so it has to run before Claire is created and made
  // current.
  clearAllStorage();
  await switchToProfile(createProfile('Claire'), 'https://bank.test');
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={route}>
            {() => <ProfileAwareHeader titleMode="label" onGoBack={onGoBack} />}
          </Stack.Screen>
          <Stack.Screen name={Routes.GaugeHome}>{() => null}</Stack.Screen>
          <Stack.Screen name={MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
};

/**
 * Finds the button by role alone, so the header must show exactly one.
 */
const goBack = () => act(() => fireEvent.press(screen.getByRole('button')));

test('shows the current customer, and leads back to the list of customers', async () => {
  await showOn(Routes.FirstAccessSection);
  expect(screen.getByText('Claire')).toBeOnTheScreen();
  goBack();
  // Leaving for the list also deselects Claire. The list was not visited before, so the header
  // must navigate to it by name.
  expect(getCurrentProfile()).toBeNull();
  expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe(MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE);
});

test('on the keypad, `onGoBack` runs first, and the customer stays the same', async () => {
  // Collects the route seen inside the callback, then the one after the press. Keypad first and
  // gauge second proves that the callback ran before the navigation.
  const order: (string | undefined)[] = [];
  await showOn(Routes.VKAuthentication, () => {
    order.push(ReactNavigationHelper.getCurrentRoute()?.name);
  });
  goBack();
  expect([...order, ReactNavigationHelper.getCurrentRoute()?.name]).toEqual([
    Routes.VKAuthentication,
    Routes.GaugeHome,
  ]);
  expect(getCurrentProfile()?.label).toBe('Claire');
});

test('the customer stays the same if the next sign-in procedure opens', async () => {
  // The answer "next" tells the header that another procedure takes over, so it must not navigate
  // itself: the route stays as it was.
  await showOn(Routes.OOBAuthentication, () => 'next');
  goBack();
  expect(ReactNavigationHelper.getCurrentRoute()?.name).toBe(Routes.OOBAuthentication);
  expect(getCurrentProfile()?.label).toBe('Claire');
});
