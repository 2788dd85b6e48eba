/*
 * Checks that the switch changes the shared `ENV` object itself, so that later reads get the demo
 * address.
 */
import { ENV } from './ENV';

test('a demo customer switches the application to the test site', () => {
  ENV.zqSiteBaseUrlDemo = 'https://demo.bank.test';
  expect(ENV.zqSiteBaseUrl).toBe('https://bank.test');
  expect(ENV.changeZqSiteBaseUrlForDemoUsers()).toBe('https://demo.bank.test');
  expect(ENV.zqSiteBaseUrl).toBe('https://demo.bank.test');
});
