/*
 * Checks helpers that need no screen: texts, addresses, lists, links and rules. Most cases are
 * pairs of input and result. Where a helper calls the device or the error report, spies take their
 * place, so nothing opens and the test can read what would have been reported.
 */
import { crashlytics } from '@zq/platform';
import { Linking } from 'react-native';
import { callPhoneNumber, getAppType, openLinkInExternalBrowser } from './device';
import { filterAsync, tuple } from './lists';
import { Matcher } from './Matcher';
import { decodeQuery, withoutFields } from './queryText';
import { Base64, prependUrlSlashIfNecessary } from './texts';

// The euro sign and the curly apostrophe lie above U+00FF, which `btoa` refuses, so they pass only
// because the text becomes UTF-8 bytes first.
test.each([
  ['Relevé d’été à 3 €', 'UmVsZXbDqSBk4oCZw6l0w6kgw6AgMyDigqw='],
  ['', ''],
])('encodes "%s" as Base64 and decodes it again', (text, base64) => {
  expect(Base64.encode(text)).toBe(base64);
  expect(Base64.decode(base64, 'utf-8')).toBe(text);
});

test('the helpers for addresses, lists and applications return the right values', async () => {
  expect(['img/a.png', '/img/a.png'].map(prependUrlSlashIfNecessary)).toEqual(['/img/a.png', '/img/a.png']);
  expect([tuple(), tuple(1, 'a')]).toEqual([[], [1, 'a']]);
  expect(['fr.zq.particuliers', 'fr.zq.professionnels', 'zqmobile'].map(getAppType)).toEqual([
    'PRI',
    'PRO',
    'PRI',
  ]);
  // The first item takes longest and the last is done first, so the result shows that the order of
  // the input counts, not that of the answers. Only 5 is refused.
  const slowFirst = async (wait: number) => {
    await new Promise((resolve) => setTimeout(resolve, wait));
    return wait !== 5;
  };
  expect(await filterAsync([20, 5, 1], slowFirst)).toEqual([20, 1]);
});

// The route is cut at whole steps. In `FR7612` the letters alone would fit, but the digit after
// them rules out the step, so the route ends at `saisie`. With `42` the first step already fails,
// and only the `#` is left.
test.each([
  ['https://bank.test/icd/a.html?carte=1', 'https://bank.test/icd/a.html'],
  ['https://bank.test/icd/a.html#/form?compte=1#2', 'https://bank.test/icd/a.html#/form'],
  ['https://bank.test/a?b=1#/c', 'https://bank.test/a#/c'],
  // If an address has fields before its route, further ones come at its end, after the route.
  ['https://bank.test/a.html?b=1#/c&carte=2268', 'https://bank.test/a.html#/c'],
  // A step of the route can be an account, a contract or an alert.
  [
    'https://bank.test/a.html#plafondPaiement/saisie/FR7612',
    'https://bank.test/a.html#plafondPaiement/saisie',
  ],
  ['https://bank.test/a.html#/accueil_contrat/0042/b', 'https://bank.test/a.html#/accueil_contrat'],
  ['https://bank.test/a.html#fil-alertes/detail/QWxl%3D', 'https://bank.test/a.html#fil-alertes/detail'],
  ['https://bank.test/a.html#42', 'https://bank.test/a.html#'],
  ['about:blank', 'about:blank'],
])('turns %s into %s', (address, known) => {
  expect(withoutFields(address)).toBe(known);
});

test('ignores a field whose name is nested too deeply', () => {
  // `depth` counts the outer name too: a depth of 3 gives `a[b][b]=1`.
  const nested = (depth: number) => `a${'[b]'.repeat(depth - 1)}=1`;
  expect(decodeQuery(`${nested(20_000)}&c=2`)).toEqual({ c: '2' });
  expect(decodeQuery(nested(11))).toEqual({});
  // Ten names are the deepest that is still read.
  expect(decodeQuery(nested(10))).toMatchObject({ a: { b: { b: {} } } });
});

test('reports that a link or a phone number did not open, but not which one', async () => {
  const report = jest.spyOn(crashlytics, 'recordError').mockImplementation();
  // The error names the address, as a device's own message can, so a report that passed it on
  // would fail the test.
  jest.spyOn(Linking, 'openURL').mockImplementation((url) => Promise.reject(new Error(`No app for ${url}`)));
  await openLinkInExternalBrowser('https://cagnotte.test/?jeton=4f2a');
  expect(await callPhoneNumber('06 12 34 56 78')).toBe(false);
  // Each of these parts of an error could carry the address, so all are searched.
  const told = report.mock.calls.map(([error, origin]) => {
    const { message, stack, cause } = error as Error;
    return [origin, message, stack, cause];
  });
  expect(told.map(([origin]) => origin)).toEqual(['openLinkInExternalBrowser', 'callPhoneNumber']);
  expect(String(told)).not.toMatch(/4f2a|0612345678/);
  jest.restoreAllMocks();
});

test('the first rule that holds decides, even if it returns undefined, and no later one runs', () => {
  const later = jest.fn();
  // 3 fails the first test and passes the second. `later` then stands for every test and result
  // that must not run, so a single check covers them.
  const chosen = Matcher(3)
    .on((value) => value > 5, later)
    .on(
      (value) => value > 2,
      () => undefined,
    )
    .on(later, later)
    .otherwise(later);
  expect(chosen).toBeUndefined();
  expect(later).not.toHaveBeenCalled();
  expect(Matcher('a').otherwise((value) => `${value}!`)).toBe('a!');
});
