/*
 * Loads contact files from a simulated bank and checks which entries the store holds afterwards,
 * then checks how addresses are sorted into phone numbers and pages. The tests of the store each
 * connect to the bank anew and create their own store, so no loaded list passes from one to the
 * next.
 */
import { RemoteData, RequestServiceBase, storage } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { ContactStore } from './ContactStore';
import { testIfUrlIsPhoneOrWebView } from './linkTarget';

/**
 * Gives false unless the list has loaded, so a failed request can't pass for an empty list.
 */
const titles = ({ contactList }: ContactStore) =>
  RemoteData.isSuccess(contactList) && contactList.value.blocs?.map(({ titre }) => titre);

// Only the text 'true' under HI30 selects the separate file here. The text 'false' and a missing
// entry both lead to the common one.
test.each([
  ['loads the file of a tier that has its own', { HI30: 'true' }, 'Votre ligne dédiée'],
  ['loads the common file for all other customers', { HI30: 'false' }, 'Service clients'],
  ['loads the common file before the first sign-in', {}, 'Service clients'],
])('%s', async (_, tiers, firstTitle) => {
  connectToBank();
  jest.spyOn(storage.User, 'getProfilTiers').mockReturnValue(tiers);
  const store = new ContactStore();
  await store.loadContact();
  expect(titles(store)).toEqual([firstTitle, 'Bourse par téléphone', 'Opposition carte', 'Réclamations']);
});

test('keeps the file that was loaded first, even if the next customer has another tier', async () => {
  connectToBank();
  const tiers = jest.spyOn(storage.User, 'getProfilTiers').mockReturnValue({ HI30: 'false' });
  const store = new ContactStore();
  await store.loadContact();
  // The tier changes after loading, and the list must not follow it.
  tiers.mockReturnValue({ HI30: 'true' });
  expect(titles(store)).toContain('Service clients');
  tiers.mockRestore();
});

test('has no entries if the file is null', async () => {
  connectToBank().fail('Horaires.json', { body: 'null' });
  const store = new ContactStore();
  await store.loadContact();
  // An empty array shows that a null file counts as a successful load without entries.
  expect(titles(store)).toEqual([]);
});

test('can load the file again if the session ended during the first request', async () => {
  const { hold } = connectToBank();
  const release = hold('Horaires.json');
  const store = new ContactStore();
  const loaded = store.loadContact();
  // Gives the request time to get under way, so that `abortAll` has something to stop. The answer
  // is released only afterwards.
  await new Promise((resolve) => setTimeout(resolve, 15));
  RequestServiceBase.abortAll();
  release();
  await loaded;
  // The list is back in its initial state rather than failed.
  expect(RemoteData.isInitial(store.contactList)).toBe(true);
});

test.each([
  ['tel://0900000000', 'phoneNumber', '0900000000'],
  ['tel:0900000000', 'urlWebView', 'tel:0900000000'],
  ['TEL://0900000000', 'urlWebView', 'TEL://0900000000'],
  ['/page.html', 'urlWebView', '/page.html'],
  [undefined, 'urlWebView', undefined],
])('%s opens as %s', (url, type, data) => {
  expect(testIfUrlIsPhoneOrWebView(url)).toEqual({ type, data });
});
