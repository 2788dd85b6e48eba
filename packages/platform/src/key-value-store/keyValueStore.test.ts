/*
 * Drives the protected store through fake files and a fake key store that can fail, and checks
 * that no stored text gets lost on the way from a plain file to its encrypted one. A new call of
 * `openProtectedKeyValueStore` with a known id stands for the next start: it holds no open file,
 * so it must find the files, the list of replaced stores and the key again. Most tests write with
 * one such object, cause a fault, and read with another.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { createMMKV, existsMMKV } from 'react-native-mmkv';
import {
  allowChanges,
  cutPower,
  isStoredInTheClear,
  loseFile,
  restart,
  waitForDisk,
} from '../../testing/mmkv';
import {
  failKeyStore,
  fillKeyStore,
  lockKeyStore,
  restartKeyStore,
  restoreOnOtherPhone,
} from '../../testing/secureStore';
import { crashlytics } from '../crash-reports/crashlytics';
import { openProtectedKeyValueStore } from './keyValueStore';

// The tests share the fake phone, so a fault that stays on would reach the next test.
afterEach(() => {
  lockKeyStore(false);
  fillKeyStore(false);
  allowChanges(Infinity);
  loseFile();
});

test('encrypts a new store, and reads it after the next start', async () => {
  const store = openProtectedKeyValueStore('new');
  await store.protect();
  // Neither call may create the file: `get` returns early if no file exists, and `protect` finds
  // no plain file to copy.
  expect([store.get('token'), existsMMKV('new-encrypted')]).toEqual([undefined, false]);
  store.set('token', 'of a new store');
  expect(isStoredInTheClear('of a new store')).toBe(false);
  expect(openProtectedKeyValueStore('new').get('token')).toBe('of a new store');
});

test('reads a store of an earlier version, and encrypts it once with its content', async () => {
  createMMKV({ id: 'old' }).set('token', 'of an old store');
  const store = openProtectedKeyValueStore('old');
  expect([store.get('token'), isStoredInTheClear('of an old store')]).toEqual(['of an old store', true]);

  await store.protect();
  store.set('name', 'Camille');
  // By now the list names the store, so this call must not copy again. A second copy would first
  // clear the encrypted file, and "Camille" is only there.
  await store.protect();
  expect([store.get('token'), isStoredInTheClear('of an old store')]).toEqual(['of an old store', false]);

  const nextStart = openProtectedKeyValueStore('old');
  // Only this start deletes the plain file, because the one before still had it open.
  await nextStart.protect();
  expect([nextStart.get('token'), nextStart.get('name')]).toEqual(['of an old store', 'Camille']);
  expect(existsMMKV('old')).toBe(false);
});

test('reads what an earlier version has stored since the bank went back to it', async () => {
  const id = 'back and forth';
  const updateFrom = async (token: string) => {
    createMMKV({ id }).set('token', token);
    // Each start does one step: the first copies the file, the second deletes it, and the third
    // finds it gone and takes the store off the list. Without the third, the file of the second
    // registration would count as outdated, and the first token would come back.
    for (let start = 0; start < 3; start++) {
      await openProtectedKeyValueStore(id).protect();
    }
    return openProtectedKeyValueStore(id).get('token');
  };
  expect(await updateFrom('of the first registration')).toBe('of the first registration');
  expect(await updateFrom('of the second registration')).toBe('of the second registration');
});

test('keeps its content if the battery ends after the old file was deleted, and the file is back', async () => {
  const id = 'deleted in vain';
  createMMKV({ id }).set('token', 'secret');
  await openProtectedKeyValueStore(id).protect();
  await openProtectedKeyValueStore(id).protect();
  expect(existsMMKV(id)).toBe(false);
  // Brings the file back empty while the list still names the store. If the deletion had also
  // removed that entry, the empty file would count, and its copy would replace the secret.
  createMMKV({ id }).clearAll();
  await openProtectedKeyValueStore(id).protect();
  expect(openProtectedKeyValueStore(id).get('token')).toBe('secret');
});

// Wherever the stop falls, one file is complete. Until the list names the store, the plain one
// counts; afterwards it is the encrypted one, which was confirmed before. Two values let the copy
// stop halfway, and the next attempt clears such a part first.
test.each([0, 1, 2, 3, 4, 5, 6, 7, 8])(
  'keeps the content of an earlier version if its encryption stops after %i changes',
  async (count) => {
    const id = `stopped after ${count}`;
    const plain = createMMKV({ id });
    plain.set('token', id);
    plain.set('name', 'Camille');
    allowChanges(count);
    await expect(openProtectedKeyValueStore(id).protect()).rejects.toThrow('No change possible');
    allowChanges(Infinity);

    const nextStart = openProtectedKeyValueStore(id);
    expect([nextStart.get('token'), nextStart.get('name')]).toEqual([id, 'Camille']);
    await nextStart.protect();
    expect([nextStart.get('token'), nextStart.get('name')]).toEqual([id, 'Camille']);
    expect(isStoredInTheClear(id)).toBe(false);
  },
);

test.each([
  ['the encrypted file', (id: string) => loseFile(`${id}-encrypted`)],
  ['the list of replaced stores', () => loseFile('replaced-stores')],
  ['the key', () => fillKeyStore(true)],
])('keeps the content of an earlier version if a full phone loses %s without an error', async (id, fill) => {
  createMMKV({ id }).set('token', id);
  fill(id);
  const store = openProtectedKeyValueStore(id);
  // Whether this rejects is left open, since only the content after the restart matters.
  await store.protect().catch(() => {});
  // If `protect` failed, this must go to the plain file, which still counts. That works because
  // `encrypted` is only assigned after the copy is confirmed.
  store.set('name', 'Camille');
  restart();
  restartKeyStore();

  loseFile();
  fillKeyStore(false);
  const nextStart = openProtectedKeyValueStore(id);
  expect([nextStart.get('token'), nextStart.get('name')]).toEqual([id, 'Camille']);
  await nextStart.protect();
  expect([nextStart.get('token'), nextStart.get('name')]).toEqual([id, 'Camille']);
  expect(isStoredInTheClear(id)).toBe(false);
});

test('keeps the content of an earlier version if the battery ends right after its encryption', async () => {
  const id = 'battery';
  createMMKV({ id }).set('token', id);
  waitForDisk();
  // The encrypted file and the list must be on the disk before the plain file is emptied;
  // otherwise the power cut could leave neither content.
  await openProtectedKeyValueStore(id).protect();
  cutPower();
  expect(openProtectedKeyValueStore(id).get('token')).toBe(id);
});

test('a locked phone keeps the key of its store, which opens after the phone is unlocked', () => {
  openProtectedKeyValueStore('locked').set('token', 'secret');
  lockKeyStore(true);
  const store = openProtectedKeyValueStore('locked');
  // It must throw here. If a locked key looked like a missing one, `openEncrypted` would delete
  // the file and create a new key.
  expect(() => store.get('token')).toThrow('User interaction is not allowed.');
  lockKeyStore(false);
  expect(store.get('token')).toBe('secret');
});

test('reports once that the key of a store is refused, but not from the background', () => {
  const recordError = jest.spyOn(crashlytics, 'recordError').mockReturnValue();
  const { currentState } = AppState;
  openProtectedKeyValueStore('profiles').set('token', 'secret');
  lockKeyStore(true);
  const store = openProtectedKeyValueStore('profiles');
  // Returns the messages of all reads so far, so the lists below add up: none, one, and still one.
  const readIn = (state: AppStateStatus) => {
    Object.assign(AppState, { currentState: state });
    expect(() => store.get('token')).toThrow('User interaction is not allowed.');
    return recordError.mock.calls.map(([error]) => (error as Error).message);
  };
  expect(readIn('background')).toEqual([]);
  expect(readIn('active')).toEqual(['The key of profiles-encrypted is refused']);
  expect(readIn('active')).toHaveLength(1);
  Object.assign(AppState, { currentState });
  recordError.mockRestore();
});

// With a healthy key store, a round makes 7 calls: one read for the existing store, then six for
// the new one (key, probe, copy and key again, then the writes of copy and key). Counts 0 to 6
// fail at each of them in turn, and 7 only after the last.
test.each(
  (['loses', 'refuses'] as const).flatMap((how) => [0, 1, 2, 3, 4, 5, 6, 7].map((count) => ({ how, count }))),
)('a store keeps its content if the key store $how items after $count calls', ({ how, count }) => {
  const id = `${how} ${count}`;
  openProtectedKeyValueStore(id).set('token', id);
  // If the first round loses the key, `readStorageKey` falls back to the copy and tries to store
  // both again, so that the second round can lose one too.
  for (let start = 0; start < 2; start++) {
    failKeyStore(count, how);
    try {
      openProtectedKeyValueStore(id).get('token');
      openProtectedKeyValueStore(`new ${start}, ${id}`).set('token', 'of a new store');
    } catch {
      // The next access tries again.
    }
  }
  failKeyStore(Infinity);
  expect(openProtectedKeyValueStore(id).get('token')).toBe(id);
});

test('a store that is restored on another phone starts empty, and the crash reports say so', () => {
  const report = jest.spyOn(crashlytics, 'recordError');
  openProtectedKeyValueStore('restored').set('token', 'secret');
  // A new store has no key either, but also no file, so nothing is reported as lost.
  expect(report).not.toHaveBeenCalled();
  restoreOnOtherPhone();
  const store = openProtectedKeyValueStore('restored');
  expect(store.get('token')).toBeUndefined();
  expect(report).toHaveBeenCalledTimes(1);
  store.set('token', 'next');
  expect(openProtectedKeyValueStore('restored').get('token')).toBe('next');
});
