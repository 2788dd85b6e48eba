import { createMMKV, existsMMKV } from 'react-native-mmkv';
import { isFileEncrypted, refuseChanges } from '../../testing/mmkv';
import { lockKeyStore, restoreOnOtherPhone } from '../../testing/secureStore';
import { openProtectedKeyValueStore } from './keyValueStore';

afterEach(() => {
  lockKeyStore(false);
  refuseChanges();
});

test('a new store is encrypted, and readable after the next start', () => {
  const store = openProtectedKeyValueStore('new');
  store.protect();
  expect([store.get('token'), existsMMKV('new')]).toEqual([undefined, false]);
  store.set('token', 'secret');
  expect(isFileEncrypted('new')).toBe(true);
  expect(openProtectedKeyValueStore('new').get('token')).toBe('secret');
});

test('a store of an earlier version is readable, and is encrypted once with its content', () => {
  createMMKV({ id: 'old' }).set('token', 'secret');
  const store = openProtectedKeyValueStore('old');
  expect([store.get('token'), isFileEncrypted('old')]).toEqual(['secret', false]);

  store.protect();
  store.protect();
  expect([store.get('token'), isFileEncrypted('old')]).toEqual(['secret', true]);
  expect(openProtectedKeyValueStore('old').get('token')).toBe('secret');
});

test.each(['set', 'encrypt'] as const)(
  'a full phone that fails to %s keeps the content of an earlier version, and encrypts it at a later start',
  (change) => {
    const id = `old, ${change}`;
    createMMKV({ id }).set('token', 'secret');
    refuseChanges(change);
    expect(() => openProtectedKeyValueStore(id).protect()).toThrow(`Failed to ${change}`);
    refuseChanges();

    const store = openProtectedKeyValueStore(id);
    expect(store.get('token')).toBe('secret');
    store.protect();
    expect([openProtectedKeyValueStore(id).get('token'), isFileEncrypted(id)]).toEqual(['secret', true]);
  },
);

test('a locked phone keeps the key of its store, which opens after the phone is unlocked', () => {
  openProtectedKeyValueStore('locked').set('token', 'secret');
  lockKeyStore(true);
  const store = openProtectedKeyValueStore('locked');
  expect(() => store.get('token')).toThrow('User interaction is not allowed.');
  lockKeyStore(false);
  expect(store.get('token')).toBe('secret');
});

test('a store that is restored on another phone starts empty', () => {
  openProtectedKeyValueStore('restored').set('token', 'secret');
  restoreOnOtherPhone();
  const store = openProtectedKeyValueStore('restored');
  expect(store.get('token')).toBeUndefined();
  store.set('token', 'next');
  expect(openProtectedKeyValueStore('restored').get('token')).toBe('next');
});
