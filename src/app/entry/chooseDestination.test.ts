/*
 * Checks where a customer lands when the application starts, and what the decision changes on the
 * way. Stores, profiles, storage and cookies are real and are reset before each test, while the
 * bank is simulated. A returned route name is the screen to open. `undefined` means that a link
 * has already taken over, so the entry screen must not navigate.
 */
import { TagManagerSdk } from '@zq/analytics';
import { Fetcher, RemoteData, SessionManager, storage } from '@zq/core';
import {
  clearAllStorage,
  createProfile,
  getCurrentProfile,
  resetCurrentProfile,
  setupProfiles,
  switchToProfile,
} from '@zq/multi-profile';
import { cookies, engagement } from '@zq/platform';
import { Linking } from 'react-native';
import { registerScreens } from '@/links/redirect';
import { connectToBank } from '../../../sandbox/testing';
import { createRootStore, type RootStore } from '../store/RootStore';
import { chooseDestination } from './chooseDestination';

const SITE = 'https://bank.test';
const { User } = storage;
const arrival = { isShown: () => true };

let root: RootStore;

beforeEach(() => {
  connectToBank();
  clearAllStorage();
  // Without this entry, the slides would come before any other destination, as the first test
  // shows.
  storage.Global.setItem('playOnboarding', false);
  // `User` holds the data of the current profile, so the profile is reset before that storage is
  // cleared.
  resetCurrentProfile();
  User.clearAll();
  root = createRootStore();
  jest.spyOn(TagManagerSdk, 'getLastTimeConsentWasSaved').mockResolvedValue(Date.now());
});

/** Adds a second customer to the device, who becomes the current one. */
const addSecondCustomer = async () => {
  // Saved before the switch, so the token stays with the first customer, and Claire starts without
  // one.
  User.setItem('authToken', 'token of the first');
  await setupProfiles(SITE);
  await switchToProfile(createProfile('Claire'), SITE);
};

test('shows the slides first on a new device', async () => {
  storage.Global.clearAll();
  expect(await chooseDestination(arrival)).toBe('OnboardingStack');
});

test('shows the gauge on a device that knows its customer, and the first access on any other', async () => {
  expect(await chooseDestination(arrival)).toBe('FirstAccessSection');
  User.setItem('authToken', 'known');
  expect(await chooseDestination(arrival)).toBe('GaugeHome');
});

test('clears the stores after an expired session, and sends requests one at a time again', async () => {
  await root.accountsStore.fetchAccounts(true);
  // Proves that the accounts were loaded. Otherwise the later check would pass even if nothing had
  // been cleared.
  expect(RemoteData.isInitial(root.accountsStore.remoteAccountsList)).toBe(false);
  // Sets up both leftovers of the old session, a background time and the parallel mode, which the
  // decision must reset.
  SessionManager.saveCurrentBackgroundTime();
  Fetcher.setMode('parallel');
  await chooseDestination({ ...arrival, sessionExpired: true });
  expect(RemoteData.isInitial(root.accountsStore.remoteAccountsList)).toBe(true);
  expect([SessionManager.lastBackgroundTimeInMs, Fetcher.mode]).toEqual([null, 'sequential']);
});

test('forgets the customer and starts as usual if the decision fails', async () => {
  User.setItem('authToken', 'known');
  await root.accountsStore.fetchAccounts(true);
  // Throws just once, so that a second attempt can get through.
  jest.spyOn(engagement, 'resumeMessages').mockImplementationOnce(() => {
    throw new Error('no kit');
  });
  // The stores are emptied, but the saved token remains, so the device still knows its customer
  // and shows the gauge.
  expect(await chooseDestination(arrival)).toBe('GaugeHome');
  expect(RemoteData.isInitial(root.accountsStore.remoteAccountsList)).toBe(true);
});

test('a notification for another customer of the device changes to them', async () => {
  await addSecondCustomer();
  // Claire is current and has no token. After the change to the first customer, the token saved
  // for them is found again and leads to the gauge.
  expect(await chooseDestination(arrival)).toBe('FirstAccessSection');
  const first = { localId: '0', label: 'Identifiant 1' };
  expect(await chooseDestination({ ...arrival, profile: first })).toBe('GaugeHome');
  expect(getCurrentProfile()).toMatchObject(first);
  expect(User.getItem('authToken')).toBe('token of the first');
});

test('gives the bank’s pages the latest consent, not the one from the customer’s last visit', async () => {
  // The mock reads this variable at each call, so a later change acts as a new answer of the
  // customer.
  let consent = 'accepted';
  jest.spyOn(TagManagerSdk, 'isConsentAlreadyGiven').mockResolvedValue(true);
  jest
    .spyOn(TagManagerSdk, 'getConsentCookies')
    .mockImplementation(async () => [{ name: 'TC_PRIVACY', value: consent }]);
  const told = async () => (await cookies.read(SITE)).find(({ name }) => name === 'TC_PRIVACY')?.value;
  await setupProfiles(SITE);
  await chooseDestination(arrival);
  expect(await told()).toBe('accepted');

  // Changes to a new customer, who must get the consent as well, though no earlier visit has left
  // them a cookie.
  await chooseDestination({ ...arrival, profile: createProfile('Claire') });
  expect(await told()).toBe('accepted');
  consent = 'refused';
  // The first customer's last visit ended with 'accepted'. Returning to them must not bring that
  // value back over 'refused'.
  await chooseDestination({ ...arrival, profile: { localId: '0', label: 'Identifiant 1' } });
  expect(await told()).toBe('refused');
});

test('keeps the sign-in that a link has begun for the same customer, unless a profile is chosen', async () => {
  await addSecondCustomer();
  const { authenticationNavigationStore } = root;
  // Stands for a sign-in that a link has begun: the action is what should follow once it succeeds.
  authenticationNavigationStore.setAfterAuthNavigationAction({ type: 'NAVIGATE' });
  await chooseDestination(arrival);
  expect(authenticationNavigationStore.afterAuthNavigationAction).not.toBeNull();
  // Claire is already the current customer, so it is the explicit choice of a profile that drops
  // the action, not a change of customer.
  await chooseDestination({ ...arrival, profile: { localId: '1', label: 'Claire' } });
  expect(authenticationNavigationStore.afterAuthNavigationAction).toBeNull();
});

test('follows a link even if the bank’s pages can’t get the consent', async () => {
  registerScreens({ RIB: () => ({ screen: 'MainAppSection' }) });
  // The failure concerns only the consent for the pages. `undefined` shows that the link was
  // followed all the same.
  jest.spyOn(TagManagerSdk, 'isConsentAlreadyGiven').mockRejectedValueOnce(new Error('no kit'));
  expect(await chooseDestination({ ...arrival, debranchement: { DEB_idview: 'RIB' } })).toBeUndefined();
});

test('follows a link, but starts as usual if it leads nowhere', async () => {
  registerScreens({ RIB: () => ({ screen: 'MainAppSection' }) });
  expect(await chooseDestination({ ...arrival, debranchement: { DEB_idview: 'RIB' } })).toBeUndefined();
  // No screen is registered under this name, so the usual choice applies. Without a token, that is
  // the first access.
  expect(await chooseDestination({ ...arrival, debranchement: { DEB_idview: 'unknown' } })).toBe(
    'FirstAccessSection',
  );
});

test('starts as usual behind a page that opens in the phone’s browser', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const debranchement = { DEB_idview: 'EXTERNAL_URL', DEB_url: 'https://store.test/' };
  // The page opens outside the application, which still needs a screen of its own for the
  // customer's return.
  expect(await chooseDestination({ ...arrival, debranchement })).toBe('FirstAccessSection');
  expect(open).toHaveBeenCalledWith('https://store.test/');
});
