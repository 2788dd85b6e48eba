import { createMMKV, existsMMKV } from 'react-native-mmkv';
import { allowChanges, isStoredInTheClear } from '../../testing/mmkv';
import { lockKeyStore, restoreOnOtherPhone } from '../../testing/secureStore';
import { openProtectedKeyValueStore } from './keyValueStore';

afterEach(() => {
  lockKeyStore(false);
  allowChanges(Infinity);
});

test('encrypts a new store, and reads it after the next start', () => {
  const store = openProtectedKeyValueStore('new');
  store.protect();
  expect([store.get('token'), existsMMKV('new-encrypted')]).toEqual([undefined, false]);
  store.set('token', 'of a new store');
  expect(isStoredInTheClear('of a new store')).toBe(false);
  expect(openProtectedKeyValueStore('new').get('token')).toBe('of a new store');
});

test('reads a store of an earlier version, and encrypts it once with its content', () => {
  createMMKV({ id: 'old' }).set('token', 'of an old store');
  const store = openProtectedKeyValueStore('old');
  expect([store.get('token'), isStoredInTheClear('of an old store')]).toEqual(['of an old store', true]);

  store.protect();
  store.set('name', 'Camille');
  store.protect();
  expect([store.get('token'), isStoredInTheClear('of an old store')]).toEqual(['of an old store', false]);

  const nextStart = openProtectedKeyValueStore('old');
  nextStart.protect();
  expect([nextStart.get('token'), nextStart.get('name')]).toEqual(['of an old store', 'Camille']);
  expect(existsMMKV('old')).toBe(false);
});

test.each([0, 1, 2, 3, 4])(
  'keeps the content of an earlier version if its encryption stops after %i changes',
  (count) => {
    const id = `stopped after ${count}`;
    const plain = createMMKV({ id });
    plain.set('token', id);
    plain.set('name', 'Camille');
    allowChanges(count);
    expect(() => openProtectedKeyValueStore(id).protect()).toThrow('No change possible');
    allowChanges(Infinity);

    const nextStart = openProtectedKeyValueStore(id);
    expect([nextStart.get('token'), nextStart.get('name')]).toEqual([id, 'Camille']);
    nextStart.protect();
    expect([nextStart.get('token'), nextStart.get('name')]).toEqual([id, 'Camille']);
    expect(isStoredInTheClear(id)).toBe(false);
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
