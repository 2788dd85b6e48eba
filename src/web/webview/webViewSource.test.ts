/*
 * Checks how addresses become whole ones and how fields are placed in a request.
 */
import { ENV } from '@zq/core';
import { buildUrl, webViewSourceBuilder } from './webViewSource';

// Without the added slash, the last address would make bank.test a user name and evil.test the
// host.
test.each([
  ['', ''],
  ['https://partner.test/a', 'https://partner.test/a'],
  // Scanned codes can be written in capitals.
  ['HTTPS://CARTES.BANK.TEST/A', 'HTTPS://CARTES.BANK.TEST/A'],
  ['/icd/pch/faq', 'https://bank.test/icd/pch/faq'],
  ['page', 'https://bank.test/page'],
  ['@evil.test/', 'https://bank.test/@evil.test/'],
])('returns the whole address for "%s"', (address, expected) => expect(buildUrl(address)).toBe(expected));

// The site is read from `ENV` at each call, so a change takes effect without loading the module
// again.
test('uses the test site once a demo customer has signed in', () => {
  const production = ENV.zqSiteBaseUrl;
  ENV.zqSiteBaseUrl = 'https://demo.bank.test';
  expect(webViewSourceBuilder('/icd/pch/faq')).toEqual({
    uri: 'https://demo.bank.test/icd/pch/faq',
    method: 'GET',
  });
  ENV.zqSiteBaseUrl = production;
});

const page = 'https://partner.test/a?b=1';

// The page already has a query, so its fields follow an ampersand. The method is compared exactly,
// so 'post' becomes a GET. A null field is sent empty, as in d=, while an undefined one is left
// out.
test.each([
  ['GET', { c: "l'été" }, { uri: `${page}&c=l%27%C3%A9t%C3%A9`, method: 'GET' }],
  ['post', { c: 1 }, { uri: `${page}&c=1`, method: 'GET' }],
  // A page of the bank can send null instead of leaving the fields out.
  ['GET', null, { uri: page, method: 'GET' }],
  ['POST', { c: 1, d: null }, { uri: page, method: 'POST', body: 'c=1&d=' }],
  [
    undefined,
    { c: [{ d: 1 }, 2], e: undefined },
    { uri: `${page}&c%5B0%5D%5Bd%5D=1&c%5B1%5D=2`, method: 'GET' },
  ],
])('requests a page by the method %s with the fields %j', (method, fields, expected) =>
  expect(webViewSourceBuilder(page, method, fields)).toEqual(expected),
);
