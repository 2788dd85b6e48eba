/*
 * Checks how sign-ins are counted and in which sessions the banner appears. The tests put settings
 * into `remote`, which the mocked remote configuration returns as JSON, and the counters go
 * through the user's storage. The sessions are then played one after another.
 */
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
  // Looks into `remote` at each call, so a test can change the settings midway.
  jest.spyOn(remoteConfig, 'getString').mockImplementation((key) => JSON.stringify(remote[key] ?? null));
  // The counters must start from nothing, or the session numbers of one row would run on into the
  // next.
  storage.User.clearAll();
});

test('counts sign-ins only while the banner is switched on', () => {
  remote.kwibo_tabbar_settings = { enabled: true };
  remote.kwibo_banner_settings = { enabled: false };
  countSession();
  expect(storage.User.getItem('kwiboBannerConfig')).toBeNull();

  remote.kwibo_banner_settings = { enabled: true };
  storage.User.setItem('kwiboBannerConfig', '{"sessionCount":3,"dismissedAtSession":2}');
  countSession();
  expect(storage.User.getItem('kwiboBannerConfig')).toBe('{"sessionCount":4,"dismissedAtSession":2}');

  // An object stored without JSON is still read, and its missing dismissal counts as 0.
  storage.User.setItem('kwiboBannerConfig', { sessionCount: 6 } as never);
  countSession();
  expect(storage.User.getItem('kwiboBannerConfig')).toBe('{"sessionCount":7,"dismissedAtSession":0}');

  storage.User.setItem('kwiboBannerConfig', 'not an object');
  countSession();
  expect(storage.User.getItem('kwiboBannerConfig')).toBe('{"sessionCount":1,"dismissedAtSession":0}');
});

// The numbers are the first session, the distance after a dismissal and the further shows. In the
// first row, the banner shows in 3 and 4 and is dismissed in 4. Session 9 is 5 later, so it shows
// again, and in 10 for the one further show; in 11, 2 exceeds 1.
test.each([
  ['from the third session, and 5 after a dismissal', [3, 5, 1], 4, [3, 4, 9, 10]],
  ['only in the first session', [1, 0, 0], 0, [1]],
  ['again in the session after a dismissal', [1, 0, 2], 2, [1, 2, 3, 4]],
  ['never if a setting is missing', [1, 1], 0, []],
])('shows the banner %s', (_, [first, repeat, passive], dismissedAt, expected) => {
  setSettings(first, repeat, passive);
  const shown: number[] = [];
  for (let session = 1; session <= 12; session += 1) {
    countSession();
    if (canDisplayKwiboBanner() && !isDismissedInThisSession()) {
      shown.push(session);
    }
    // Comes after the check, so the session of the dismissal still counts as shown. With 0, no
    // dismissal happens.
    if (session === dismissedAt) {
      recordDismissal();
    }
  }
  expect(shown).toEqual(expected);
});
