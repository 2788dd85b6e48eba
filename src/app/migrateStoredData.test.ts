import { storage, updateAppBuildNumber } from '@zq/core';
import { migrateStoredData } from './migrateStoredData';

const { Global, User } = storage;

test.each([
  ['the first start after installation', null, null, false],
  ['an update from a build without the tour', '1', null, true],
  ['an update after the tour was seen', '1', false, false],
  ['an update while the tour is still to come', '1', true, true],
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

test('a start of the same build leaves the tour as it is', async () => {
  Global.clearAll();
  updateAppBuildNumber();
  await migrateStoredData();
  expect(Global.getItem('shouldPlayKwiboOnboardingTour')).toBeNull();
});
