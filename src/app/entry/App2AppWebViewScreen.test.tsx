/*
 * Checks which addresses may load in the page that another application has opened, and which go to
 * the phone's browser. Most cases call the check directly. The last one renders the screen and
 * takes the check from the props of the web view, because only the screen passes on the opened
 * address.
 */
import { render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ENV, openLinkInExternalBrowser } from '@zq/core';
import { Routes } from '@/shared/navigation/routes';
import { WebViewScreen } from '@/web/webview/WebViewScreen';
import { App2AppWebViewScreen, handleExternalUrlOnShouldStartLoadWithRequest } from './App2AppWebViewScreen';

jest.mock('@zq/core', () => ({ ...jest.requireActual('@zq/core'), openLinkInExternalBrowser: jest.fn() }));
// Renders nothing, but its element still holds the props that the last test reads.
jest.mock('@/web/webview/WebViewScreen', () => ({ WebViewScreen: () => null }));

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

const SERVICE = `${ENV.zqSiteBaseUrl}/icd/data/modifier.json`;

// A service can hide behind a query, a fragment, an encoded dot, capitals or `;v=1`. The check
// must refuse these forms before it considers the browser.
test.each([
  SERVICE,
  `${SERVICE}?an200_action=opposer#a`,
  'https://cartes.bank.test/icd/a%2EJSON;v=1',
  // The phone's browser may have the customer's session, too.
  'http://particuliers.bank.test/icd/a.json',
  'https://x@particuliers.bank.test/icd/a.json',
])('a page can’t open a service, neither here nor in the phone’s browser: %s', (url) => {
  jest.mocked(openLinkInExternalBrowser).mockClear();
  expect(handleExternalUrlOnShouldStartLoadWithRequest({ url }, '/icd/a.html')).toBe(false);
  expect(openLinkInExternalBrowser).not.toHaveBeenCalled();
});

test('on an iPhone, the first page may load even if it is a service, because the bank has opened it', () => {
  const route = { name: Routes.App2AppWebView, params: { url: '/icd/data/modifier.json?a=é' } };
  render(themeWrapper(<App2AppWebViewScreen route={route} navigation={{} as never} />));
  const { shouldLoad } = screen.UNSAFE_getByType(WebViewScreen).props;
  // The opened address has `é` and this one `%C3%A9`, but the comparison drops the query, so both
  // are equal. With `/b`, the path itself differs.
  expect(shouldLoad!({ url: `${SERVICE}?a=%C3%A9` })).toBe(true);
  expect(shouldLoad!({ url: `${SERVICE}/b` })).toBe(false);
});
