/*
 * Runs the function on three simulated systems and checks which call of `Linking` it makes; 25 and
 * 26 are the two sides of the version limit.
 */
import { Linking, Platform } from 'react-native';
import { openNotificationSettings } from './openNotificationSettings';

test.each([
  ['Android 8 and later open the notification settings of the application', 'android', 26, 'sendIntent'],
  ['Android 7 opens the page of the application', 'android', 25, 'openSettings'],
  ['an iPhone opens the page of the application', 'ios', 18, 'openSettings'],
] as const)('%s', async (_, system, version, way) => {
  jest.replaceProperty(Platform, 'OS', system);
  // `Version` is replaced as a getter, unlike the plain value `OS`.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  const opened: string[] = [];
  // Both ways are replaced, so a wrong second call would show up too.
  jest.spyOn(Linking, 'sendIntent').mockImplementation(async () => void opened.push('sendIntent'));
  jest.spyOn(Linking, 'openSettings').mockImplementation(async () => void opened.push('openSettings'));
  await openNotificationSettings();
  expect(opened).toEqual([way]);
});
