import { RemoteData, RequestServiceBase, storage } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { ContactStore } from './ContactStore';
import { testIfUrlIsPhoneOrWebView } from './linkTarget';

const titles = ({ contactList }: ContactStore) =>
  RemoteData.isSuccess(contactList) && contactList.value.blocs?.map(({ titre }) => titre);

test.each([
  ['their tier has a file of its own', { HI30: 'true' }, 'Votre ligne dédiée'],
  ['they do not belong to that tier', { HI30: 'false' }, 'Service clients'],
  ['nobody has signed in yet', {}, 'Service clients'],
])('a customer reads how to reach the bank: %s', async (_, tiers, firstTitle) => {
  connectToBank();
  jest.spyOn(storage.User, 'getProfilTiers').mockReturnValue(tiers);
  const store = new ContactStore();
  await store.loadContact();
  expect(titles(store)).toEqual([firstTitle, 'Bourse par téléphone', 'Opposition carte', 'Réclamations']);
});

test('a file that holds nothing at all has no entries', async () => {
  connectToBank().fail('Horaires.json', { body: 'null' });
  const store = new ContactStore();
  await store.loadContact();
  expect(titles(store)).toEqual([]);
});

test('a file that was given up when its customer left can be asked for by the next one', async () => {
  const { hold } = connectToBank();
  const release = hold('Horaires.json');
  const store = new ContactStore();
  const loaded = store.loadContact();
  await new Promise((resolve) => setTimeout(resolve, 15));
  RequestServiceBase.abortAll();
  release();
  await loaded;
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
