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
  jest.useFakeTimers({ now: new Date(2026, 2, 20, 0, 30) });
  Global.clearAll();
  settings = { enabled: true, minimum_version: '1.0.0', trigger_days: 7, ios_recent_update_skip_days: 7 };
  forced = [];
  store.checkNeedsUpdate.mockReset().mockResolvedValue(offer());
  store.startUpdate.mockClear();
  jest.spyOn(remoteConfig, 'getString').mockImplementation(() => JSON.stringify(settings));
  jest.spyOn(ReactNavigationHelper, 'dispatch').mockImplementation((action) => void forced.push(action));
  jest.replaceProperty(ZQDeviceInfo, 'APP_VERSION', '1.2.0');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** A newer version that came out on this day of March. */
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

test.each([
  ['1.1.9', '1.2.0', true],
  ['1.2.0-rc.1', '1.2.0', true],
  ['1.2.0', '1.2.0', false],
  ['1.10.0', '1.9.0', false],
  ['1.2.0', undefined, false],
])('with version %s and a minimum of %s, the update is forced: %s', (version, minimum, isForced) => {
  expect(isForcedUpdate(version, minimum)).toBe(isForced);
});

test.each<[string, () => void, boolean]>([
  ['a newer version is offered', () => {}, true],
  ['nothing is offered where the bank says so', () => (settings = { minimum_version: '9.0.0' }), false],
  ['settings of null count as none', () => (settings = null), false],
  [
    'a version is left alone for seven days after it came out',
    () => store.checkNeedsUpdate.mockResolvedValue(offer(13)),
    false,
  ],
  ['and offered on the eighth', () => store.checkNeedsUpdate.mockResolvedValue(offer(12)), true],
  ['the same offer waits for six days', () => offeredOn(14), false],
  ['and comes back on the seventh', () => offeredOn(13), true],
  ['another version does not wait', () => offeredOn(19, '1.2.5'), true],
  ['an offer that a clock ahead has dated does not wait', () => offeredOn(28), true],
  ['nor one that can’t be read', () => Global.setItem('updateLastShown', '2026-03-19'), true],
])('%s', async (_case, prepare, isOffered) => {
  prepare();
  await checkForUpdates(store);
  expect(store.startUpdate).toHaveBeenCalledTimes(isOffered ? 1 : 0);
  expect(forced).toEqual([]);
});

test('a version that is too old leaves one screen, whatever was offered lately', async () => {
  settings = { ...settings, minimum_version: '1.2.1' };
  store.checkNeedsUpdate.mockResolvedValue(offer(19));
  offeredOn(19);
  await checkForUpdates(store);
  expect(forced).toMatchObject([
    { type: 'RESET', payload: { index: 0, routes: [{ name: 'UpdateApplication' }] } },
  ]);
  expect(store.startUpdate).not.toHaveBeenCalled();

  store.checkNeedsUpdate.mockResolvedValue({ shouldUpdate: false, storeVersion: '1.2.0' });
  await checkForUpdates(store);
  expect(forced).toHaveLength(1);
});

test('one listener for the whole run forgets the offer once it is installed', async () => {
  await checkForUpdates(store);
  Global.removeItem('updateLastShown');
  await checkForUpdates(store);
  expect(store.addIntentSelectionListener.mock.calls.length).toBeLessThan(2);
  expect(JSON.parse(Global.getItem('updateLastShown')!)).toMatchObject({ version: '1.3.0' });
  tellStatus?.('2');
  expect(Global.getItem('updateLastShown')).not.toBeNull();
  tellStatus?.('4');
  expect(Global.getItem('updateLastShown')).toBeNull();
});

test('on Android the store takes over at once; a store that fails costs nothing', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'select').mockImplementation((choices) => (choices as { android: unknown }).android);
  await checkForUpdates(store);
  expect(store.startUpdate.mock.calls).toEqual([[{ updateType: 1 }]]);

  const recordError = jest.spyOn(crashlytics, 'recordError').mockImplementation();
  store.checkNeedsUpdate.mockRejectedValue({ code: 7 });
  await checkForUpdates(store);
  expect(recordError).toHaveBeenCalledWith(new Error('{"code":7}'), 'useAppUpdate#checkForUpdates');
});

test('whoever has to update finds the store, also where the update does not start by itself', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await handleForceUpdate(offer(), store);
  expect(openURL).not.toHaveBeenCalled();
  store.startUpdate.mockRejectedValueOnce(new Error('ERROR_INSTALL_NOT_ALLOWED'));
  await handleForceUpdate(offer(), store);
  expect(openURL.mock.calls).toEqual([['market://details?id=fr.zq.particuliers']]);
});
