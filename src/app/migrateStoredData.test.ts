import { storage, updateAppBuildNumber } from '@zq/core';
import * as keyStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';
import { migrateStoredData } from './migrateStoredData';

const { Global, User } = storage;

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
  updateAppBuildNumber();
  await migrateStoredData();
  expect(Global.getItem('shouldPlayKwiboOnboardingTour')).toBeNull();
});

test('brings everything else up to date if a full phone has no room to encrypt the profiles', async () => {
  Global.clearAll();
  createMMKV({ id: 'profile-storage' }).set('idList', '[]');
  jest.spyOn(keyStore, 'deleteItemAsync').mockRejectedValue(new Error('no space left'));
  await migrateStoredData();
  expect(Global.getItem('appBuildNumber')).not.toBeNull();
});
