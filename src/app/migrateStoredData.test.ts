/*
 * Checks the migration by the values it leaves in storage. The first test plays several starts on
 * the same stores and changes only the build number, so each expectation builds on the starts
 * before it. The others clear the global store and set the known build and the flag themselves, to
 * reach each branch of the decision about the tour.
 */
import { storage, updateAppBuildNumber } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import * as keyStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';
import { migrateStoredData } from './migrateStoredData';

const { Global, User } = storage;

test('leaves the earlier application its data at our first build, and encrypts it from the second one on', async () => {
  // Opened without an encryption key, these two read the stores as an application would that can't
  // decrypt them.
  const users = createMMKV({ id: '@UserStore-storage' });
  const profiles = createMMKV({ id: 'profile-storage' });
  const readAfterStart = async (build: string) => {
    jest.replaceProperty(ZQDeviceInfo, 'APP_BUILD_VERSION', build);
    await migrateStoredData();
    expect(Global.getItem('appBuildNumber')).toBe(build);
    return [users.getString('authToken'), profiles.getString('idList')];
  };
  const data = ['"of Camille"', '["1"]'];
  users.set('authToken', data[0]);
  profiles.set('idList', data[1]);

  expect(await readAfterStart('510')).toEqual(data);
  expect(await readAfterStart('510')).toEqual(data);
  const fullPhone = jest.spyOn(keyStore, 'deleteItemAsync').mockRejectedValue(new Error('no space left'));
  // Build 511 differs from the noted first build 510, so encryption is due, but the failing
  // deletion must leave both values readable. The next start with 511 tries again, because the
  // decision depends on the first build and not on the last known one.
  expect(await readAfterStart('511')).toEqual(data);
  fullPhone.mockRestore();
  expect(await readAfterStart('511')).toEqual([undefined, undefined]);
  expect(User.getItem('authToken')).toBe('of Camille');
});

test.each([
  ['plans no tour at the first start after the installation', null, null, false],
  ['plans the tour after an update from a build without it', '1', null, true],
  ['plans no tour after an update if it was already seen', '1', false, false],
  ['keeps the tour planned after an update', '1', true, true],
])('%s', async (_, knownBuild, flag, expected) => {
  Global.clearAll();
  if (knownBuild !== null) {
    Global.setItem('appBuildNumber', knownBuild);
  }
  if (flag !== null) {
    Global.setItem('shouldPlayKwiboOnboardingTour', flag);
  }
  await migrateStoredData();
  expect(Global.getItem('shouldPlayKwiboOnboardingTour')).toBe(expected);
  expect(Global.getItem('appBuildNumber')).not.toBe(knownBuild);
  expect([Global.isStorageUpToDate(), User.isStorageUpToDate()]).toEqual([true, true]);
});

test('doesn’t plan the tour if the build is the same', async () => {
  Global.clearAll();
  // Makes the running build the known one, so the migration returns before it touches the flag.
  updateAppBuildNumber();
  await migrateStoredData();
  expect(Global.getItem('shouldPlayKwiboOnboardingTour')).toBeNull();
});
