/*
 * Checks when the customer is offered an update and when one is forced, against a fake store, a
 * fixed clock and settings held in memory. The setup lets an ordinary check offer 1.3.0 to an app
 * at 1.2.0; a test then changes what it needs and runs the check. Results show in the calls to
 * startUpdate, the navigation actions gathered in forced, and the updateLastShown record.
 */
import { ReactNavigationHelper, storage } from '@zq/core';
import { ZQDeviceInfo, crashlytics, type InAppUpdates } from '@zq/platform';
import { Linking, Platform } from 'react-native';
import { remoteConfig } from '@/shared/remote-config';
import { checkForUpdates, handleForceUpdate } from './appUpdate';
import { isForcedUpdate } from './settings';

const { Global } = storage;

let settings: Record<string, unknown> | null;
let forced: unknown[];
let tellStatus: ((status: unknown) => void) | undefined;

const store = {
  checkNeedsUpdate: jest.fn<ReturnType<InAppUpdates['checkNeedsUpdate']>, []>(),
  startUpdate: jest.fn(async () => {}),
  addIntentSelectionListener: jest.fn((listener: (status: unknown) => void) => {
    tellStatus = listener;
  }),
};

beforeEach(() => {
  // Half past midnight, while releases and past offers fall at 23:00, so counting calendar days
  // and counting full 24-hour spans give different results.
  jest.useFakeTimers({ now: new Date(2026, 2, 20, 0, 30) });
  Global.clearAll();
  settings = { enabled: true, minimum_version: '1.0.0', trigger_days: 7, ios_recent_update_skip_days: 7 };
  forced = [];
  store.checkNeedsUpdate.mockReset().mockResolvedValue(offer());
  store.startUpdate.mockClear();
  // Reads settings at each call, so a test may reassign them after this setup; null arrives as the
  // text "null".
  jest.spyOn(remoteConfig, 'getString').mockImplementation(() => JSON.stringify(settings));
  jest.spyOn(ReactNavigationHelper, 'dispatch').mockImplementation((action) => void forced.push(action));
  jest.replaceProperty(ZQDeviceInfo, 'APP_VERSION', '1.2.0');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** Returns the store's answer about a newer version that came out on this day of March. Today is March 20. */
const offer = (day = 1, storeVersion = '1.3.0') => ({
  shouldUpdate: true,
  storeVersion,
  other: {
    trackViewUrl: 'https://store',
    currentVersionReleaseDate: new Date(2026, 2, day, 23).toISOString(),
  },
});

const offeredOn = (day: number, version = '1.3.0') =>
  Global.setItem(
    'updateLastShown',
    JSON.stringify({ lastShownAt: new Date(2026, 2, day, 23).toISOString(), version }),
  );

// A pre-release sorts before its release, and parts compare as numbers: 10 is above 9, though as
// text "1.10.0" comes before "1.9.0".
test.each([
  ['1.1.9', '1.2.0', true],
  ['1.2.0-rc.1', '1.2.0', true],
  ['1.2.0', '1.2.0', false],
  ['1.10.0', '1.9.0', false],
  ['1.2.0', undefined, false],
])('with version %s and a minimum of %s, the update is forced: %s', (version, minimum, isForced) => {
  expect(isForcedUpdate(version, minimum)).toBe(isForced);
});

// From March 13 at 23:00 to now is six days and 90 minutes, yet it counts as seven days. Seven is
// still too recent for a release, but enough to repeat an offer. The wait holds only for the same
// version: 1.2.5 shown yesterday doesn't delay 1.3.0.
test.each<[string, () => void, boolean]>([
  ['offers a newer version', () => {}, true],
  ['offers nothing unless the bank allows it', () => (settings = { minimum_version: '9.0.0' }), false],
  ['offers nothing if the settings are null', () => (settings = null), false],
  [
    'doesn’t offer a version that came out seven days ago',
    () => store.checkNeedsUpdate.mockResolvedValue(offer(13)),
    false,
  ],
  [
    'offers a version that came out eight days ago',
    () => store.checkNeedsUpdate.mockResolvedValue(offer(12)),
    true,
  ],
  ['doesn’t repeat an offer after six days', () => offeredOn(14), false],
  ['repeats an offer after seven days', () => offeredOn(13), true],
  ['offers a version the day after an older one', () => offeredOn(19, '1.2.5'), true],
  ['repeats an offer that is dated in the future', () => offeredOn(28), true],
  ['ignores a stored offer that it can’t read', () => Global.setItem('updateLastShown', '2026-03-19'), true],
])('%s', async (_case, prepare, isOffered) => {
  prepare();
  await checkForUpdates(store);
  expect(store.startUpdate).toHaveBeenCalledTimes(isOffered ? 1 : 0);
  expect(forced).toEqual([]);
});

test('leaves only the update screen open if the version is too old, even after a recent offer', async () => {
  settings = { ...settings, minimum_version: '1.2.1' };
  // Released and offered yesterday: either would hold back an ordinary offer, and neither may hold
  // back a forced update.
  store.checkNeedsUpdate.mockResolvedValue(offer(19));
  offeredOn(19);
  await checkForUpdates(store);
  expect(forced).toMatchObject([
    { type: 'RESET', payload: { index: 0, routes: [{ name: 'UpdateApplication' }] } },
  ]);
  expect(store.startUpdate).not.toHaveBeenCalled();

  store.checkNeedsUpdate.mockResolvedValue({ shouldUpdate: false, storeVersion: '1.2.0' });
  await checkForUpdates(store);
  // The first action is still in the list, so one entry means that the second check added none.
  expect(forced).toHaveLength(1);
});

test('clears the stored offer once the update is installed, with a single listener', async () => {
  await checkForUpdates(store);
  // Without this, the offer just recorded would keep the second check from offering again.
  Global.removeItem('updateLastShown');
  await checkForUpdates(store);
  // Zero is accepted too, since an earlier test may already have caused the registration.
  expect(store.addIntentSelectionListener.mock.calls.length).toBeLessThan(2);
  expect(JSON.parse(Global.getItem('updateLastShown')!)).toMatchObject({ version: '1.3.0' });
  tellStatus?.('2');
  expect(Global.getItem('updateLastShown')).not.toBeNull();
  tellStatus?.('4');
  expect(Global.getItem('updateLastShown')).toBeNull();
});

test('starts the update at once on Android, and records a failure of the store', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Replacing OS alone isn't enough: select would still pick the ios branch.
  jest.spyOn(Platform, 'select').mockImplementation((choices) => (choices as { android: unknown }).android);
  await checkForUpdates(store);
  expect(store.startUpdate.mock.calls).toEqual([[{ updateType: 1 }]]);

  const recordError = jest.spyOn(crashlytics, 'recordError').mockImplementation();
  // The plain object must reach crashlytics unchanged, and the check must still resolve, or the
  // await would fail the test.
  store.checkNeedsUpdate.mockRejectedValue({ code: 7 });
  await checkForUpdates(store);
  expect(recordError).toHaveBeenCalledWith({ code: 7 }, 'useAppUpdate#checkForUpdates');
});

test('opens the store’s page on Android if a forced update can’t start', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.replaceProperty(ZQDeviceInfo, 'APP_ID', 'com.bank.app');
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await handleForceUpdate(offer(), store);
  expect(openURL).not.toHaveBeenCalled();
  store.startUpdate.mockRejectedValueOnce(new Error('ERROR_INSTALL_NOT_ALLOWED'));
  await handleForceUpdate(offer(), store);
  expect(openURL.mock.calls).toEqual([['market://details?id=com.bank.app']]);
});
