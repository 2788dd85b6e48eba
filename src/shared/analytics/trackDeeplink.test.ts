/*
 * Checks which screen event a link leads to, and with which values. The spy stands in for the
 * sending, so the tests call `trackDeeplink` and then compare the recorded calls. The last tests
 * pin how many inner addresses are read, and in which order.
 */
import { AnalyticsService, trackDeeplink } from '.';

const trackScreen = jest.spyOn(AnalyticsService, 'trackScreen').mockResolvedValue();
beforeEach(() => trackScreen.mockClear());

/**
 * Encoded, because its own "&" would otherwise end the `next` parameter of the outer link.
 */
const nested = encodeURIComponent('https://shop.test/?cl500_campaign=inner&cl500_medium=inner');

test.each([
  ['an old code', 'https://a.test/?xtor=EPR-12', 'DeepLinkLegacyXtor', { xtor: 'EPR-12' }],
  ['the code in a path of the site', '/icd/page.html?xtor=EPR-12', 'DeepLinkLegacyXtor', { xtor: 'EPR-12' }],
  [
    'a campaign',
    'https://a.test/?cl500_medium=email&cl500_src_medium=sms&cl500_src_date=12&cl500_term=',
    'DeeplinkXtor',
    { src_medium: 'email', src_send_date: '12', src_term: '', src_link: '_', xtor: '_' },
  ],
  [
    'a campaign in the fragment and in an inner address',
    `https://a.test/?next=${nested}&xtor=A#/place?cl500_medium=outer`,
    'DeeplinkXtor',
    { src_medium: 'outer', src_campaign: 'inner', xtor: 'A' },
  ],
  ['an invalid address', 'nonsense', 'DeeplinkXtorError', { page_error_label: 'nonsense' }],
])('reports %s', (_name, url, screen, values) => {
  trackDeeplink(url, 'a text counts for nothing');
  expect(trackScreen.mock.calls).toEqual([[screen, expect.objectContaining(values)]]);
});

test('reports a record as it is, and nothing without a campaign', () => {
  trackDeeplink('https://a.test/?page=1');
  trackDeeplink(undefined, 'code');
  expect(trackScreen).not.toHaveBeenCalled();
  trackDeeplink('https://a.test/?xtor=A', { src_campaign: 'push' });
  const [[, values]] = trackScreen.mock.calls as unknown as [[string, Record<string, string>]];
  // A record yields all 26 fields, with "" for a missing one, where an address would yield "_".
  expect(Object.keys(values)).toHaveLength(26);
  expect(values).toMatchObject({ src_campaign: 'push', src_medium: '' });
});

const oneInTheOther = (count: number) => `${'https://a.test/?next='.repeat(count)}https://a.test/?xtor=A`;
/**
 * Each `http:b` is a valid address and uses up one read, while the values of `next[]` use none.
 * With 10, nine of them come first, so the address in `last`, which has the code, is not read.
 */
const sideBySide = (count: number) =>
  `https://a.test/?${'next[]=1&'.repeat(5)}${Array.from({ length: count - 1 }, (_, place) => `k${place}=http:b&`).join('')}last=${encodeURIComponent('https://a.test/?xtor=A')}`;

test.each([
  ['inside each other', oneInTheOther],
  ['side by side', sideBySide],
])('reads at most nine addresses in a link if they lie %s', (_name, carrying) => {
  trackDeeplink(carrying(9));
  expect(trackScreen.mock.calls).toEqual([['DeepLinkLegacyXtor', { xtor: 'A' }]]);
  trackDeeplink(carrying(10));
  expect(trackScreen).toHaveBeenCalledTimes(1);
});

test('reads an address and those inside it before the next one beside it', () => {
  const address = (fields: object) => `https://a.test/?${new URLSearchParams({ ...fields })}`;
  const carrying = address({ next: address({ cl500_medium: 'inner' }) });
  // `first` and the address inside it are read before `second`, and a value found earlier wins. So
  // the medium stays "inner", while the term, which only `second` has, is still added.
  trackDeeplink(address({ first: carrying, second: address({ cl500_medium: 'beside', cl500_term: 'b' }) }));
  expect(trackScreen.mock.calls).toMatchObject([['DeeplinkXtor', { src_medium: 'inner', src_term: 'b' }]]);
});
