/*
 * Follows one customer from sign-in to deletion and checks what is left for the next one. Claire
 * gets a profile, loaded accounts and three pages on the stack, two of them with parameters of
 * hers. Deleting her profile must then reach the stores, the navigation state and the analytics,
 * although the test calls none of them directly.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper, RemoteData } from '@zq/core';
import {
  createProfile,
  deleteProfileFromStorage,
  getCurrentProfile,
  setupProfiles,
  switchToProfile,
} from '@zq/multi-profile';
import { analytics } from '@zq/platform';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { connectToBank } from '../../sandbox/testing';
import { setupSocle } from './setupSocle';
import { createRootStore } from './store/RootStore';

const SITE = 'https://bank.test';
const Stack = createNativeStackNavigator();

test('after a customer is deleted, the next one finds neither their accounts nor their pages nor their name', async () => {
  const { signIn } = connectToBank();
  const root = createRootStore();
  setupSocle(root);
  await setupProfiles(SITE);
  await switchToProfile(createProfile('Claire'), SITE);
  render(
    <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={Routes.MainAppSection}>{() => null}</Stack.Screen>
        <Stack.Screen name={OobRoutes.TRANSACTION_DETAIL}>{() => null}</Stack.Screen>
        <Stack.Screen name={Routes.AppEntryLoading}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  signIn('10000001');
  await root.accountsStore.fetchAccounts(true);
  act(() => ReactNavigationHelper.navigate(Routes.MainAppSection, { account: 'of Claire' }));
  act(() => ReactNavigationHelper.navigate(OobRoutes.TRANSACTION_DETAIL, { transaction: 'of Claire' }));
  act(() => ReactNavigationHelper.navigate(Routes.AppEntryLoading));
  // Shows that there was something to clear; otherwise the same check after the deletion would
  // prove nothing.
  expect(RemoteData.isSuccess(root.accountsStore.remoteAccountsList)).toBe(true);

  // The spy starts after the sign-in, so it records just what the deletion causes: a single call,
  // with null.
  const nameMeasures = jest.spyOn(analytics, 'setUserId');
  await act(() => deleteProfileFromStorage(getCurrentProfile()!, SITE));
  expect(RemoteData.isInitial(root.accountsStore.remoteAccountsList)).toBe(true);
  const pages = ReactNavigationHelper.navigationRef.getRootState()?.routes;
  // The transaction page is gone from the middle of the stack. MainAppSection stays below
  // AppEntryLoading, but without the account it was opened with.
  expect(pages?.map(({ name, params }) => [name, params])).toEqual([
    [Routes.MainAppSection, undefined],
    [Routes.AppEntryLoading, undefined],
  ]);
  expect(nameMeasures.mock.calls).toEqual([[null]]);
});
