import { createMMKV, existsMMKV } from 'react-native-mmkv';
import { isFileEncrypted } from '../../testing/mmkv';
import { lockKeyStore, restoreOnOtherPhone } from '../../testing/secureStore';
import { openProtectedKeyValueStore } from './keyValueStore';

afterEach(() => lockKeyStore(false));

test('a new store is encrypted, and read again at the next start', () => {
  const store = openProtectedKeyValueStore('new');
  store.protect();
  expect([store.get('token'), existsMMKV('new')]).toEqual([undefined, false]);
  store.set('token', 'secret');
  expect(isFileEncrypted('new')).toBe(true);
  expect(openProtectedKeyValueStore('new').get('token')).toBe('secret');
});

test('a store of an earlier build is read as it is, and encrypted once with its content', () => {
  createMMKV({ id: 'old' }).set('token', 'secret');
  const store = openProtectedKeyValueStore('old');
  expect([store.get('token'), isFileEncrypted('old')]).toEqual(['secret', false]);

  store.protect();
  store.protect();
  expect([store.get('token'), isFileEncrypted('old')]).toEqual(['secret', true]);
  expect(openProtectedKeyValueStore('old').get('token')).toBe('secret');
});

test('a key that cannot be read yet is not replaced: the store opens once the phone is unlocked', () => {
  openProtectedKeyValueStore('locked').set('token', 'secret');
  lockKeyStore(true);
  const store = openProtectedKeyValueStore('locked');
  expect(() => store.get('token')).toThrow('User interaction is not allowed.');
  lockKeyStore(false);
  expect(store.get('token')).toBe('secret');
});

test('a backup opens nothing on another phone, where the store starts anew', () => {
  openProtectedKeyValueStore('restored').set('token', 'secret');
  restoreOnOtherPhone();
  const store = openProtectedKeyValueStore('restored');
  expect(store.get('token')).toBeUndefined();
  store.set('token', 'next');
  expect(openProtectedKeyValueStore('restored').get('token')).toBe('next');
});
