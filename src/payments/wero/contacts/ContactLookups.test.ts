/*
 * Checks how `ContactLookups` asks the bank about contacts and merges the answers into them. The
 * first tests run against the sandbox bank, whose log shows which contacts each request contained;
 * the later ones replace the fetcher to supply unusual answers. Each test creates its own
 * `ContactLookups`, so no answer carries over from one to the next.
 */
import { Either, Fetcher } from '@zq/core';
import { connectToBank } from '../../../../sandbox/testing';
import { createContactWero, listProxies, type WeroContact } from './contact';
import { ContactLookups } from './ContactLookups';

const BATCH = 'check-thumbnails-wero-authsec.json';

/**
 * Builds a contact as the phone would hold it: the number has no reachability yet and
 * `contactAttainable` is undefined, so a value found later must come from a lookup. The record ID
 * doubles as the name, which keeps the expected lists readable.
 */
const contact = (recordID: string, number: string): WeroContact => ({
  ...createContactWero({
    idTechniqueProxy: recordID,
    displayName: recordID,
    proxyValue: number,
    atteignableWero: true,
    canBePayer: true,
  }),
  phoneNumbers: [{ label: '', number }],
  contactAttainable: undefined,
});
const anna = contact('anna', '06 12 34 56 78');
const bruno = contact('bruno', '+33698765432');
/**
 * The sandbox bank answers for this number too, but as not reachable.
 */
const stranger = contact('stranger', '0700000000');

test('looks each contact up once, and again after a failure', async () => {
  const { signIn, fail, log } = connectToBank();
  signIn('10000001');
  const lookups = new ContactLookups();

  // Only the first request fails, so the next lookup of the same contact can succeed.
  fail(BATCH, { raison: 'err_tech', times: 1 });
  expect(Either.isLeft(await lookups.lookUp([anna]))).toBe(true);
  expect(lookups.isAnswered(anna)).toBe(false);

  // Both calls start before any answer arrives. The stranger is already on the way with the first
  // call, so the second asks for Bruno alone.
  await Promise.all([lookups.lookUp([anna, stranger]), lookups.lookUp([stranger, bruno])]);
  // Both are answered by now, so this call must not add a request to the log.
  await lookups.lookUp([anna, bruno]);
  const asked = log(BATCH).map(({ parameters }) =>
    (JSON.parse(parameters.an200_proxies) as WeroContact[]).map(({ recordID }) => recordID),
  );
  // The first entry is the failed request, which is why Anna appears twice.
  expect(asked).toEqual([['anna'], ['anna', 'stranger'], ['bruno']]);
  // The stranger gives false, not undefined: an answer that says no still counts as an answer.
  expect([anna, bruno, stranger].map((known) => lookups.complete(known).contactAttainable)).toEqual([
    true,
    true,
    false,
  ]);
});

test('looks a contact up again if its number has changed', async () => {
  connectToBank().signIn('10000001');
  const lookups = new ContactLookups();
  await lookups.lookUp([anna]);
  // Same record ID as Anna but another number, so an answer stored by ID alone would wrongly be
  // taken as valid here.
  const corrected = contact('anna', '+33698765432');
  expect(lookups.isAnswered(corrected)).toBe(false);
  await lookups.lookUp([corrected]);
  expect(listProxies(lookups.complete(corrected), false)).toMatchObject([
    { proxy: '+33698765432', attainable: true },
  ]);
});

test('never treats a contact of the phone as found in Wero, even if the bank says so', async () => {
  connectToBank().signIn('10000001');
  const lookups = new ContactLookups();
  await lookups.lookUp([bruno]);
  // The number is reachable, yet its origin stays the phone.
  expect(listProxies(lookups.complete(bruno), false)).toMatchObject([
    { attainable: true, isContactFromWero: false },
  ]);
});

// The last column says both whether the lookup succeeds and whether the contact then counts as
// answered. A missing list is a valid answer without matches, while null data is a failure that
// leaves the contact open for another lookup.
test.each<[string, object | null, boolean]>([
  ['accepts an answer with an empty list', { proxies: [] }, true],
  ['accepts an answer without a list', {}, true],
  ['fails after an answer without data', null, false],
])('%s', async (_, donnees, isAnswered) => {
  const answer = JSON.stringify({ commun: { statut: 'OK' }, donnees });
  Fetcher.overrideDefaultFetcher(async () => new Response(answer));
  const lookups = new ContactLookups();
  expect(Either.isRight(await lookups.lookUp([stranger]))).toBe(isAnswered);
  expect(lookups.isAnswered(stranger)).toBe(isAnswered);
});

const reachable = { attainable: true, canBePayer: true };

// In the first case the answer has an entry for the number, but the number itself is null. In the
// second it has no numbers and gives reachability only for the contact as a whole.
test.each([
  ['its number', { phoneNumbers: [{ ...reachable, number: null }] }],
  ['all numbers', { contactAttainable: true, contactCanBePayer: true }],
])('keeps the number of a contact if the answer leaves out %s', async (_, record) => {
  // The null list of addresses must not break the merge either.
  const proxies = [{ recordID: 'anna', emailAddresses: null, ...record }];
  const answer = JSON.stringify({ commun: { statut: 'OK' }, donnees: { proxies } });
  Fetcher.overrideDefaultFetcher(async () => new Response(answer));
  const lookups = new ContactLookups();
  await lookups.lookUp([anna]);
  // Paying and requesting must both list the number as the phone wrote it, spaces included.
  for (const isRequest of [false, true]) {
    expect(listProxies(lookups.complete(anna), isRequest)).toMatchObject([
      { proxy: '06 12 34 56 78', attainable: true, isContactFromWero: false },
    ]);
  }
});
