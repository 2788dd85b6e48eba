/*
 * Checks what closing a window clears and what it must leave alone. The first test closes the only
 * window while accounts are being fetched; the second opens a newer window before the older one
 * closes.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { ENV, ReactNavigationHelper, RemoteData } from '@zq/core';
import { cookies } from '@zq/platform';
import { isSomebodyHere, noteCustomer } from '@/shared/session/session';
import { connectToBank } from '../../sandbox/testing';
import { App } from './App';
import { AppRoot } from './AppRoot';
import { setupSocle } from './setupSocle';
import { createRootStore } from './store/RootStore';

jest.mock('./navigation/RootNavigator', () => ({ RootNavigator: () => null }));

test('a window that closes forgets its customer, even while a request is under way', async () => {
  const bank = connectToBank();
  const root = createRootStore();
  setupSocle(root);
  const { unmount } = render(<AppRoot />);
  await act(async () => {});
  bank.signIn('10000001');
  noteCustomer();
  await root.accountsStore.fetchAccounts(true);
  const release = bank.hold('');
  const late = root.accountsStore.fetchAccounts(true);
  // The second request must have reached the bank before the window closes, or nothing would be
  // under way.
  await waitFor(() => expect(bank.log()).toHaveLength(2));

  unmount();
  expect(isSomebodyHere()).toBe(false);
  release();
  // The answer arrives after the customer was forgotten, and the store has to stay empty all the
  // same.
  await late;
  expect(RemoteData.isInitial(root.accountsStore.remoteAccountsList)).toBe(true);
  await waitFor(async () => expect(await cookies.read(ENV.zqSiteBaseUrl)).toEqual([]));
});

test('a window that closes late leaves the next one its customer and its navigation', async () => {
  connectToBank();
  setupSocle(createRootStore());
  const { navigationRef } = ReactNavigationHelper;
  const { unmount } = render(<App />);
  await waitFor(() => expect(navigationRef.current).not.toBeNull());
  noteCustomer();
  render(<App />);
  await waitFor(() => expect(isSomebodyHere()).toBe(false));
  noteCustomer();
  // Taken once the second window has registered, so the comparison below shows whether the older
  // window's closing touched it.
  const { current } = navigationRef;
  unmount();
  expect(isSomebodyHere()).toBe(true);
  expect(navigationRef.current).toBe(current);
});
