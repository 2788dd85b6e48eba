/*
 * Checks that the switch to the test site applies to a demo customer's number only, first through
 * the setter and then through the addresses that reach the global `fetch`, which a mock replaces.
 */
import { ENV, Fetcher, storage } from '@zq/core';
import { overrideConfigForDemoUsersIfNeeded } from './overrideConfigForDemoUsersIfNeeded';

const TEST_SITE = 'https://essai.bank.test';
const fetched = jest.fn(async (_request: string) => new Response('{}'));

beforeEach(() => {
  storage.User.setDemoUsers(ENV.demoUsers);
  ENV.zqSiteBaseUrlDemo = TEST_SITE;
  globalThis.fetch = fetched as unknown as typeof fetch;
});

test("only a demo customer's number sends the requests that follow to the test site", async () => {
  const setZqSiteBaseUrl = jest.fn();
  void overrideConfigForDemoUsersIfNeeded('10000001', setZqSiteBaseUrl);
  expect(setZqSiteBaseUrl).not.toHaveBeenCalled();
  expect(ENV.zqSiteBaseUrl).toBe('https://bank.test');

  // The call isn't awaited, so the expectation below holds only if the setter runs synchronously.
  void overrideConfigForDemoUsersIfNeeded('67243801', setZqSiteBaseUrl);
  expect(setZqSiteBaseUrl).toHaveBeenCalledWith(TEST_SITE);

  // Pairs of the address asked for and the one sent. An address without a slash after the host
  // stays as it is, as does one that isn't HTTP.
  const addresses = [
    ['https://bank.test/sec/vk/gen_crypto.json?a=$&b=1', `${TEST_SITE}/sec/vk/gen_crypto.json?a=$&b=1`],
    ['HTTP://statics.bank.test/a//b', `${TEST_SITE}/a//b`],
    ['https://bank.test', 'https://bank.test'],
    ['file:///picture.png', 'file:///picture.png'],
  ];
  for (const [asked] of addresses) {
    await Fetcher.fetch(asked);
  }
  expect(fetched.mock.calls.map(([request]) => request)).toEqual(addresses.map(([, sent]) => sent));
});
