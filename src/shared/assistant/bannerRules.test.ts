import { storage } from '@zq/core';
import { remoteConfig } from '@/shared/remote-config';
import {
  canDisplayKwiboBanner,
  countSession,
  isDismissedInThisSession,
  recordDismissal,
} from './bannerRules';

const remote: Record<string, object> = {};
const setSettings = (first: number, repeat: number, passive?: number) => {
  remote.kwibo_tabbar_settings = { enabled: true };
  remote.kwibo_banner_settings = {
    enabled: true,
    firstEligibleSession: first,
    repeatEverySessionsAfterDismiss: repeat,
    maxPassiveShowsWithoutAction: passive,
  };
};

beforeEach(() => {
  jest.spyOn(remoteConfig, 'getString').mockImplementation((key) => JSON.stringify(remote[key] ?? null));
  storage.User.clearAll();
});

test('sign-ins count while the banner and the tab of the assistant are both on', () => {
  remote.kwibo_tabbar_settings = { enabled: true };
  remote.kwibo_banner_settings = { enabled: false };
  countSession();
  expect(storage.User.getItem('kwiboBannerConfig')).toBeNull();

  remote.kwibo_banner_settings = { enabled: true };
  storage.User.setItem('kwiboBannerConfig', '{"sessionCount":3,"dismissedAtSession":2}');
  countSession();
  expect(storage.User.getItem('kwiboBannerConfig')).toBe('{"sessionCount":4,"dismissedAtSession":2}');

  storage.User.setItem('kwiboBannerConfig', { sessionCount: 6 } as never);
  countSession();
  expect(storage.User.getItem('kwiboBannerConfig')).toBe('{"sessionCount":7,"dismissedAtSession":0}');

  storage.User.setItem('kwiboBannerConfig', 'not an object');
  countSession();
  expect(storage.User.getItem('kwiboBannerConfig')).toBe('{"sessionCount":1,"dismissedAtSession":0}');
});

test.each([
  ['first in 3, again after 5, one more time', [3, 5, 1], 4, [3, 4, 9, 10]],
  ['in the first session alone', [1, 0, 0], 0, [1]],
  ['after a dismissal at once, but not in the same session', [1, 0, 2], 2, [1, 2, 3, 4]],
  ['never, for a setting is missing', [1, 1], 0, []],
])('the banner shows %s', (_, [first, repeat, passive], dismissedAt, expected) => {
  setSettings(first, repeat, passive);
  const shown: number[] = [];
  for (let session = 1; session <= 12; session += 1) {
    countSession();
    if (canDisplayKwiboBanner() && !isDismissedInThisSession()) {
      shown.push(session);
    }
    if (session === dismissedAt) {
      recordDismissal();
    }
  }
  expect(shown).toEqual(expected);
});
