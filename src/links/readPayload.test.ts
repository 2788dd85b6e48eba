/*
 * Checks how a link becomes a payload, whatever its form: Base64 behind the application's scheme,
 * an app link, a page of the bank or an outside address. A link that can't be read or isn't
 * allowed has to give the code `DEFAULT` rather than an error. The outside addresses depend on
 * patterns from the remote configuration, which `allow` replaces and which are emptied before each
 * test.
 */
import { Base64 } from '@zq/core';
import { remoteConfig } from '@/shared/remote-config';
import { extractPayloadFromURL, extractURLappLinkTrack } from './readPayload';

const encode = (payload: object) => Base64.encode(JSON.stringify(payload));
/**
 * The label tests the encoding: in UTF-8 the end of `é`, the space and `>` are the bytes A9 20 3E,
 * which Base64 writes as `qSA+`. That plus sign must not turn into a space when the payload stands
 * in a query.
 */
const home = { DEB_idview: 'ACC', DEB_viewParams: { label: 'été >?>' } };
/**
 * The page decides here, not the code: this `DEB_url` makes the reader look for a wallet card in
 * the query and drop `ACC`.
 */
const wallet = { DEB_idview: 'ACC', DEB_url: '/icd/gkb/enrol-carte-ident.html' };
const site = 'https://particuliers.bank.test';

const allow = (...patterns: string[]) =>
  jest.spyOn(remoteConfig, 'getString').mockReturnValue(JSON.stringify(patterns));

beforeEach(() => allow());

// `accueil/epargner` consists of Base64 characters only, so it passes the pattern for scheme links
// and fails later, when the decoded text is parsed. In the address with `@`, the bank's name is
// merely the user part and the host is `evil.test`.
test.each([
  ['a link with a payload', `zqaction://${encode(home)}`, home],
  ['a link without anything', 'zqaction://', { DEB_idview: 'DEFAULT' }],
  ['a path', 'zqaction://accueil/epargner', { DEB_idview: 'DEFAULT' }],
  ['another record', `zqaction://${encode({ id: 1 })}`, { DEB_idview: 'DEFAULT' }],
  [
    'a card of the phone’s wallet',
    `zqaction://${encode(wallet)}?passTypeIdentifier=a&serialNumber=S%2F1`,
    { DEB_idview: 'APPLE_PASS_INAPP_VERIF', DEB_viewParams: { passSerialNumber: 'S/1' } },
  ],
  ['the wallet without a card', `zqaction://${encode(wallet)}`, { DEB_idview: 'DEFAULT' }],
  ['an app link', `HTTPS://applink.particuliers.hml.zorvan.test/redirect?payload=${encode(home)}`, home],
  [
    'an app link without payload',
    'https://applink.particuliers.bank.test/redirect',
    { DEB_idview: 'DEFAULT' },
  ],
  ['a page of the site', `${site}/icd/a.html?b=1#/c`, { DEB_idview: 'A2A', DEB_url: '/icd/a.html?b=1#/c' }],
  [
    'a shared Wero code',
    `${site}/?src=wero&wero-uc=share&wero-url=https%3A%2F%2Fwero.test%2F%3Fa%3D1`,
    { DEB_idview: 'SRW', DEB_viewParams: { url: 'https://wero.test/?a=1' } },
  ],
  ['another Wero link', `${site}/?src=wero&wero-uc=share`, { DEB_idview: 'HWE' }],
  [
    'another site of the bank',
    'https://cartes.zorvan.test/a?b',
    { DEB_idview: 'A2A', DEB_url: 'https://cartes.zorvan.test/a?b' },
  ],
  [
    'a foreign site that names the bank',
    `https://evil.test/particuliers.bank.test?${site}`,
    { DEB_idview: 'DEFAULT' },
  ],
  ['a foreign site behind the bank’s name', `${site}@evil.test/`, { DEB_idview: 'DEFAULT' }],
  ['a foreign site that begins like the bank', `${site}.evil.test/`, { DEB_idview: 'DEFAULT' }],
  ['an invalid address', 'https://%', { DEB_idview: 'DEFAULT' }],
])('reads the payload of %s', (_name, url, payload) => {
  // `toMatchObject` ignores further fields, such as the page settings that web links add.
  expect(extractPayloadFromURL(url)).toMatchObject(payload);
});

test('accepts an outside address only if a readable pattern of the bank matches it', () => {
  const url = 'https://partner.test/offer';
  expect(extractPayloadFromURL(url).DEB_idview).toBe('DEFAULT');
  // `(` isn't a valid expression. It must be skipped without keeping the next pattern from
  // matching.
  allow('(', '^https://partner\\.test/');
  expect(extractPayloadFromURL(url)).toEqual({ DEB_idview: 'EXTERNAL_URL', DEB_url: url });
  // A setting that is valid JSON but no list must allow nothing.
  jest.spyOn(remoteConfig, 'getString').mockReturnValue('{}');
  expect(extractPayloadFromURL(url).DEB_idview).toBe('DEFAULT');
});

test('reads the place and the web address of a tracking link', () => {
  const page = 'https://applink.particuliers.bank.test/icd/smu/redirect-public.html';
  // Without the escapes, an `&` in the web address would end the field early.
  const web = encodeURIComponent('https://bank.test/?xtor=1');
  const link = `${page}?b64e4000_applink=${encode(home)}&cl2000_weblink=${web}`;
  expect(extractURLappLinkTrack(link)).toEqual({ appLink: home, webLink: 'https://bank.test/?xtor=1' });
  // The links fail for an unreadable place, a missing web address and a foreign host. `replace`
  // changes the first match only, which is the host.
  expect([
    extractURLappLinkTrack(`${page}?b64e4000_applink=x&cl2000_weblink=${web}`),
    extractURLappLinkTrack(`${page}?b64e4000_applink=${encode(home)}`),
    extractURLappLinkTrack(link.replace('bank.test', 'evil.test')),
  ]).toEqual([null, null, null]);
});
