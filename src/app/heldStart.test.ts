/*
 * Checks that a request sent right after the start reaches the bank only once the hook that clears
 * the cookies has run, and then without the session of the earlier sign-in.
 */
import { renderHook } from '@testing-library/react-native';
import { ENV, Fetcher, useClearSessionCookies } from '@zq/core';
import { connectToBank } from '../../sandbox/testing';

test('a request of the start itself waits until the window has removed the cookies of an earlier run', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  require('./start');
  const answer = Fetcher.fetch(`${ENV.zqSiteBaseUrl}/sec/log.json`);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(bank.log()).toEqual([]);

  renderHook(() => useClearSessionCookies(ENV.zqSiteBaseUrl));
  await answer;
  expect(bank.log()).toMatchObject([{ path: '/sec/log.json', session: null }]);
});
