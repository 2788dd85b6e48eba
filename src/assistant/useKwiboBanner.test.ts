/*
 * Checks when a sign-in raises the stored session count of the banner, using the real user storage
 * and a faked remote configuration.
 */
import { renderHook } from '@testing-library/react-native';
import { storage } from '@zq/core';
import { remoteConfig } from '@/remote-config';
import { useKwiboBanner } from './useKwiboBanner';

const remote: Record<string, object> = {};

beforeEach(() => {
  // A key that isn't set yields the text "null", which is still valid JSON.
  jest.spyOn(remoteConfig, 'getString').mockImplementation((key) => JSON.stringify(remote[key] ?? null));
  storage.User.clearAll();
});

test('sign-ins count while the banner and the tab of the assistant are both on', async () => {
  const { increaseKwiboSessionCount } = renderHook(useKwiboBanner).result.current;
  remote.kwibo_tabbar_settings = { enabled: true };
  await increaseKwiboSessionCount();
  // Only the tab is on so far, so nothing may be written.
  expect(storage.User.getItem('kwiboBannerConfig')).toBeNull();

  remote.kwibo_banner_settings = { enabled: true };
  storage.User.setItem('kwiboBannerConfig', '{"sessionCount":3,"dismissedAtSession":2}');
  await increaseKwiboSessionCount();
  // Only the count goes up, from 3 to 4; the session of the dismissal stays at 2.
  expect(storage.User.getItem('kwiboBannerConfig')).toBe('{"sessionCount":4,"dismissedAtSession":2}');

  storage.User.setItem('kwiboBannerConfig', 'not an object');
  await increaseKwiboSessionCount();
  // A stored value that can't be read counts as a fresh start: 0 sessions plus this one.
  expect(storage.User.getItem('kwiboBannerConfig')).toBe('{"sessionCount":1,"dismissedAtSession":0}');
});
