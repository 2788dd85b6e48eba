/*
 * Feeds `harmlessPayload` with payloads as a stranger could write them, and compares what is left
 * of them. A payload keeps its code, turns into an external address or falls back to the default.
 * The later tests cover the limits on length and depth, the fields that are added to a page's
 * address, and the fields that each code lets through.
 */
import { remoteConfig } from '@/shared/remote-config';
import { harmlessPayload } from './harmlessPayload';

// The columns are the code and the address in the link, then the code that comes out. A page code
// with a foreign address isn't refused at once: "999" with the partner's address becomes
// "EXTERNAL_URL", because the list below names that site.
test.each([
  ['999', '/icd/page.html#/a', '999'],
  ['A2A', 'https://cartes.bank.test/a', 'A2A'],
  ['999', 'https://partner.test/', 'EXTERNAL_URL'],
  ['EXTERNAL_URL', 'https://partner.test/', 'EXTERNAL_URL'],
  // Only the codes that show a page need an address of the bank.
  ['ACC', 'https://evil.test/?xtor=1', 'ACC'],
  // A service acts as soon as it is requested, however its name is written.
  ['999', '/icd/data/modifier-carte-authsec.json', 'DEFAULT'],
  ['A2A', 'https://cartes.bank.test/a.JSON;v=1?b=.html', 'DEFAULT'],
  ['A2A', '/icd/a%2Ejson', 'DEFAULT'],
  ['A2A', '/icd/a.js\non', 'DEFAULT'],
  ['999', '/icd/page.html?file=a.json', '999'],
  // This page can lead to any address. Only the screen of "A2A" checks each page before it loads.
  ['999', '/icd/smu/redirect-public.html?cl2000_weblink=https://evil.test', 'DEFAULT'],
  ['A2A', '/icd/smu/redirect-public.html?cl2000_weblink=https://evil.test', 'A2A'],
  // That screen may not lead to a service either: a busy phone would request it before the check.
  ['A2A', '/icd/smu/redirect-public.html?cl2000_weblink=https://bank.test/icd/a.json?b=1', 'DEFAULT'],
  ['A2A', '/icd/smu/redirect-public.html?cl2000_weblink=%252Ficd%252Fa%25252EJSON', 'DEFAULT'],
  ['A2A', '/icd/smu/redirect-public.html#?cl2000_weblink=/icd/a.js%0Aon', 'DEFAULT'],
  ['999', undefined, 'DEFAULT'],
  ['999', 'https://evil.test/', 'DEFAULT'],
  ['999', 'http://cartes.bank.test/', 'DEFAULT'],
  ['999', '@evil.test/', 'DEFAULT'],
  ['999', '//evil.test/', 'DEFAULT'],
  ['999', '/\\evil.test/', 'DEFAULT'],
  ['999', '/\t/evil.test/', 'DEFAULT'],
  ['A2A', 'javascript:alert(1)//bank.test', 'DEFAULT'],
  ['A2A', 'https://bank.test.evil.test/', 'DEFAULT'],
  ['A2A', 'https://cartes.bank.test\\@evil.test/', 'DEFAULT'],
  ['A2A', 'https://evil.test／.bank.test/', 'DEFAULT'],
  ['EXTERNAL_URL', 'https://evil.test/', 'DEFAULT'],
  ['EXTERNAL_URL', 'https://partner.test:x@evil.test/', 'DEFAULT'],
  ['EXTERNAL_URL', 'tel:0899000000', 'DEFAULT'],
  ['EXTERNAL_URL', 'intent://partner.test/', 'DEFAULT'],
])('a link to %s with the page %s leads to %s', (DEB_idview, DEB_url, code) => {
  // The four backslashes are two in the string and one after JSON is read, so the entry is
  // `partner\.test`, with an escaped dot.
  jest.spyOn(remoteConfig, 'getString').mockReturnValue('["partner\\\\.test"]');
  expect(harmlessPayload({ DEB_idview, DEB_url }).DEB_idview).toBe(code);
});

const LONG_NAME = 'a'.repeat(5000);

/** Puts records inside each other. On phones, `JSON.parse` fails with so many levels. */
const nest = (depth: number, wrap: (inner: unknown) => object): object =>
  Array.from({ length: depth }).reduce<object>((inner) => wrap(inner), {});

// The name of 5000 letters stands once in the JSON, but counts again for each of the 2400 values,
// which makes over 12 million characters. The 200 records are short, but exceed the limit of 10
// levels, so their length counts as infinite.
test.each([
  ['many fields in a record with a long name', { [LONG_NAME]: Array.from({ length: 2400 }, () => 1) }],
  ['records in records', nest(200, (a) => ({ b: 1, a }))],
])('refuses fields that are too long for an address: %s', (_name, fields) => {
  const page = { DEB_idview: 'A2A', DEB_url: '/icd/a.html' };
  // Proves that the plain JSON stays below the limit of 10,000, so measuring that text instead
  // would let both cases pass.
  expect(JSON.stringify(fields).length).toBeLessThan(10_000);
  expect(harmlessPayload({ ...page, DEB_viewParams: fields })).toEqual({ DEB_idview: 'DEFAULT' });
  // The limit applies to the whole payload, not just to the fields for the page.
  expect(harmlessPayload({ ...page, DEB_withHeader: fields as never })).toEqual({ DEB_idview: 'DEFAULT' });
});

test('refuses a service in the fields for the page of the tracking links', () => {
  // The address is the same in each case, so only the field decides. It is checked in its encoded
  // form, with escaped letters decoded and capitals ignored.
  const lead = (cl2000_weblink: string) =>
    harmlessPayload({
      DEB_idview: 'A2A',
      DEB_url: '/icd/smu/redirect-public.html',
      DEB_viewParams: { cl2000_weblink },
    }).DEB_idview;
  expect([lead('/icd/a.html'), lead('/icd/a.json?b=1'), lead('/icd/a%2EJSON')]).toEqual([
    'A2A',
    'DEFAULT',
    'DEFAULT',
  ]);
});

test.each(['ACC', 'A2A'])('refuses a link to %s with too many records inside each other', (DEB_idview) => {
  const nested = (depth: number) => nest(depth, (inner) => [inner]);
  const lead = (fields: object) =>
    harmlessPayload({ DEB_idview, DEB_url: '/icd/a.html', ...fields }).DEB_idview;
  // Nine levels are the most that pass here: the outermost list is at depth 1, and the empty
  // record inside the ninth is at depth 10. One more would be refused.
  expect(lead({ xtor: nested(9) })).toBe(DEB_idview);
  // Counting stops at depth 11, so even 7000 levels can't overflow the stack.
  expect([lead({ xtor: nested(7000) }), lead({ DEB_viewParams: nested(7000) })]).toEqual([
    'DEFAULT',
    'DEFAULT',
  ]);
});

test('a link can’t send anything to a page, and shows no text of its own', () => {
  const fields = { montant: '1' };
  expect(
    harmlessPayload({
      DEB_idview: '999',
      DEB_url: '/icd/a.html',
      DEB_typeRequest: 'POST',
      DEB_viewParams: fields,
    }),
  ).toMatchObject({ DEB_typeRequest: 'GET', DEB_viewParams: fields });

  const given = (DEB_idview: string, DEB_viewParams: unknown) =>
    harmlessPayload({ DEB_idview, DEB_viewParams }).DEB_viewParams;
  const tagsAdded = [{ label: 'Appelez le 08 99' }];
  const typeCarte = { libelle: 'Appelez le 08 99' };
  // Only listed names with a text or a number survive. `url` is listed for "SRW", but holds a
  // record here. "AVI" has no list, so it loses everything. Null counts as no fields, and
  // "constructor" finds nothing, because the lists are in a `Map` and not in a plain object.
  // Without `notificationType`, a link can't pretend to return from the page for tags.
  expect([
    given('DOP', { idOpe: '1', idPrestaTech: 'a', notificationType: 'success', tagsAdded }),
    given('CCA', { aliasCarte: 'a', typeCarte, numeroCompteLastDigits: '08 99' }),
    given('OOBVO', { transactionId: 12, startInAcceptState: true }),
    given('SRW', { url: { a: 1 } }),
    given('AVI', { screen: 'TransferConfirmation' }),
    given('DEP', null),
    given('constructor', { a: 'b' }),
  ]).toEqual([{ idOpe: '1', idPrestaTech: 'a' }, { aliasCarte: 'a' }, { transactionId: 12 }, {}, {}, {}, {}]);
});
