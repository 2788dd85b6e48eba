import { ENV, openLinkInExternalBrowser } from '@zq/core';
import { handleExternalUrlOnShouldStartLoadWithRequest } from './App2AppWebViewScreen';

jest.mock('@zq/core', () => ({ ...jest.requireActual('@zq/core'), openLinkInExternalBrowser: jest.fn() }));

test.each([
  [`${ENV.zqSiteBaseUrl}/icd/a.html`, true],
  ['https://cartes.bank.test/a', true],
  ['about:blank', true],
  ['https://partner.test/', false],
  ['tel:0899000000', false],
])('%s opens in the application: %s', (url, isOwn) => {
  jest.mocked(openLinkInExternalBrowser).mockClear();
  expect(handleExternalUrlOnShouldStartLoadWithRequest({ url })).toBe(isOwn);
  expect(jest.mocked(openLinkInExternalBrowser).mock.calls).toEqual(isOwn ? [] : [[url]]);
});
