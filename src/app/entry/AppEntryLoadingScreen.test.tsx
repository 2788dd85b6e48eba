/*
 * Drives the entry screen through a real stack, with decisions that stay open until the test
 * completes them. This lets a link cover the screen while it is still deciding. The mocked update
 * search shows which decisions were completed, even when they don't navigate.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import { ReactNavigationHelper } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { checkForUpdates } from '@/welcome/updates/appUpdate';
import { AppEntryLoadingScreen } from './AppEntryLoadingScreen';
import { chooseDestination } from './chooseDestination';

jest.mock('./chooseDestination');
jest.mock('@/welcome/updates/appUpdate', () => ({ checkForUpdates: jest.fn(async () => {}) }));
jest.mock('./AnalyticsSetup', () => ({ readAnalyticsConsent: async () => {} }));

const Empty = () => null;
const Root = makeStack(Routes.AppEntryLoading, [
  { route: Routes.AppEntryLoading, screen: AppEntryLoadingScreen },
  { route: Routes.GaugeHome, screen: Empty },
  { route: Routes.Kwibo, screen: Empty },
]);

const { navigate, back, getCurrentRoute, navigationRef } = ReactNavigationHelper;

test('decides again for a customer who returns from a link, and keeps the session that they began there', async () => {
  // Collects the `resolve` of each decision, in the order in which the screen asks.
  const decisions: ((destination: string) => void)[] = [];
  jest
    .mocked(chooseDestination)
    .mockImplementation(
      () => new Promise((resolve) => void decisions.push(resolve as (destination: string) => void)),
    );
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
  // The new params start a second decision, this time with the expired session.
  act(() => navigate(Routes.AppEntryLoading, { sessionExpired: true }));
  act(() => navigate(Routes.Kwibo));
  // The first decisions are completed, but they don't lead the customer away from the place of the link.
  await act(async () => decisions.forEach((decide) => decide(Routes.GaugeHome)));
  // Each completed decision starts a search after 300 ms, so the check has to wait for both.
  await waitFor(() => expect(checkForUpdates).toHaveBeenCalledTimes(2));
  expect(getCurrentRoute()?.name).toBe(Routes.Kwibo);

  act(() => back());
  // The third decision has the same params object as the second. The screen has already ended the
  // session for that object, so the expiry isn't passed on again.
  expect(
    jest.mocked(chooseDestination).mock.calls.map(([{ sessionExpired = false }]) => sessionExpired),
  ).toEqual([false, true, false]);
  await act(async () => decisions.at(-1)!(Routes.GaugeHome));
  expect(getCurrentRoute()?.name).toBe(Routes.GaugeHome);
  await waitFor(() => expect(checkForUpdates).toHaveBeenCalledTimes(3));
});
