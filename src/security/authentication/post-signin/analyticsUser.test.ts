/*
 * Checks that `setAnalyticsUser` passes the stored identifier to both vendors when the consent
 * reads `1`, and passes nothing after a refusal or without an answer.
 */
import { TagManagerSdk, type LocalConsent } from '@zq/analytics';
import { storage } from '@zq/core';
import { analytics, crashlytics } from '@zq/platform';
import { setAnalyticsUser } from './analyticsUser';

// Without this, calls from the first case would still count in the next ones.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['gives both vendors the customer’s identifier after their consent', '1', ['stat-1', 'stat-1']],
  ['gives the vendors no identifier after a refusal', '0', []],
  ['gives the vendors no identifier without an answer', null, []],
])('%s', async (_, PRIVACY_CAT_4, identifiers) => {
  const users = [jest.spyOn(analytics, 'setUserId'), jest.spyOn(crashlytics, 'setUserId')];
  jest.spyOn(TagManagerSdk, 'getLocalConsent').mockResolvedValue({ PRIVACY_CAT_4 } as LocalConsent);
  storage.User.setItem('idStat', 'stat-1');
  await setAnalyticsUser();
  // Joins the arguments of both spies, so one call to each gives `stat-1` twice.
  expect(users.flatMap((setUserId) => setUserId.mock.calls.flat())).toEqual(identifiers);
});
