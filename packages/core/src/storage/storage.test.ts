/*
 * Tests the behaviour that both stores inherit from `Storage`: fallbacks, snapshots, versions, a
 * full device and notifications. Tests that need odd contents write raw text through
 * `store.storage`, past `setItem`. Each group of tests has its own prefix, which keeps their
 * stores apart.
 */
import { openKeyValueStore } from '@zq/platform';
import { autorun } from 'mobx';
import { GlobalStorage } from './GlobalStorage';
import { flag, text, type ValuesOf } from './kinds';
import { Storage } from './Storage';
import { UserStorage } from './UserStorage';

const VALUES = { first: text, second: flag, third: text };

/**
 * The type admits `undeclared`, but `VALUES` has no kind for it. This shows how the store treats a
 * key that its table doesn't know.
 */
const newStore = (prefix: string) =>
  new Storage<ValuesOf<typeof VALUES> & { undeclared?: string }>(prefix, VALUES as never, openKeyValueStore);

test.each([
  ['returns null if nothing is stored', undefined, undefined, null],
  ['returns the fallback if nothing is stored', undefined, true, true],
  ['returns a stored false instead of the fallback', 'false', true, false],
  ['returns a stored null instead of the fallback', 'null', true, null],
  ['returns the fallback if the stored text is not JSON', '{oops', true, true],
])('%s', (_, stored, fallback, expected) => {
  const store = newStore('@Read');
  // All rows use the same prefix, so a value from the previous row could still be there.
  store.removeItem('second');
  if (stored !== undefined) {
    // `setItem` would turn the text into valid JSON, so a broken one like "{oops" has to be
    // written directly.
    store.storage.set('second', stored);
  }
  expect(fallback === undefined ? store.getItem('second') : store.getItem('second', fallback)).toBe(expected);
});

test('ignores a stored value that should be a list or a record, but is not', () => {
  const user = new UserStorage();
  const read = () => [
    user.getItem('widgetOrder'),
    user.getItem('rights', []),
    user.getItem('othersPageSections', { section1: true }),
  ];
  // All three are valid JSON, but none is a list or a record. The second is a text that merely
  // looks like a list.
  for (const left of ['null', '"[1,2]"', '42']) {
    ['widgetOrder', 'rights', 'othersPageSections'].forEach((key) => user.storage.set(key, left));
    expect(read()).toEqual([null, [], { section1: true }]);
  }
  user.setItem('widgetOrder', [1, 2]);
  expect(user.getItem('widgetOrder')).toEqual([1, 2]);
});

test('keeps the stored text if the new value is undefined', () => {
  const store = newStore('@Write');
  store.setItem('first', 'abc');
  store.setItem('first', undefined);
  expect(store.storage.get('first')).toBe('"abc"');
  expect(store.getItem('first')).toBe('abc');
});

test('serialize writes only declared keys, and hydrate restores every key that it reads', () => {
  const store = newStore('@Snapshot');
  store.setItem('third', 'c');
  store.setItem('first', 'a');
  store.storage.set('undeclared', '"x"');
  // The order comes from `VALUES`, not from the writes: "third" was stored first. "second" has no
  // value and is left out.
  expect(store.serialize()).toBe('{"first":"a","third":"c"}');

  // `hydrate` empties the store first, so "first" is gone. It then writes whatever the snapshot
  // holds, declared or not.
  store.hydrate('{"second":true,"undeclared":"y"}');
  expect([store.getItem('first'), store.getItem('second'), store.getItem('undeclared')]).toEqual([
    null,
    true,
    'y',
  ]);
  // The snapshot is parsed before anything is removed, so a bad one leaves the store as it was.
  expect(() => store.hydrate('not a snapshot')).toThrow(SyntaxError);
  expect(store.getItem('second')).toBe(true);
});

test('stores the version at the first start, and again after the store was cleared', async () => {
  const store = newStore('@Version');
  expect(store.getLocalStorageVersion()).toBe(0);
  await store.migrate();
  expect([await store.isReady(), store.isStorageUpToDate()]).toEqual([true, true]);

  // The version lies in the same store as the values and is removed with them, so the next start
  // counts as version 0.
  store.clearAll();
  const nextStart = newStore('@Version');
  expect(nextStart.isStorageUpToDate()).toBe(false);
  await nextStart.migrate();
  expect(nextStart.isStorageUpToDate()).toBe(true);
});

test('keeps values until the store is cleared if the device is full, and isReady resolves to false', async () => {
  const broken = () => {
    throw new Error('disk full');
  };
  const store = new Storage('@Broken', VALUES, () => ({
    get: broken,
    set: broken,
    remove: broken,
    keys: broken,
    clear: broken,
  }));
  // The write fails, so the value stays in memory, where `getItem` looks first. `clearAll` empties
  // that memory even though the store's own `clear` throws.
  store.setItem('first' as never, 'a' as never);
  expect(store.getItem('first' as never)).toBe('a');
  store.clearAll();
  // `migrate` reads version 0 and tries to write the current one. That write isn't caught on the
  // way, so `migrate` reports the failure through `isReady`.
  await store.migrate();
  expect(await store.isReady()).toBe(false);
  expect(store.getItem('first' as never, 'fallback' as never)).toBe('fallback');
});

test('both stores have all their keys, in the order in which serialize writes them', () => {
  // Adding or removing a key changes these counts.
  expect([new GlobalStorage().keys.length, new UserStorage().keys.length]).toEqual([28, 45]);
  expect(new UserStorage().keys.slice(0, 3)).toEqual([
    'connexionCount',
    'biometricModalNotNowPressed',
    'biometricModalDisable',
  ]);
});

test('notifies an observer once for each change of a value that it has read, and of no other', () => {
  const store = newStore('@Followed');
  const heard: unknown[] = [];
  // `autorun` runs once immediately. `hears` discards that first entry when it empties the list.
  const stop = autorun(() => heard.push([store.getItem('first'), store.getItem('third')]));
  // Without expected values, the write must not run the observer at all.
  const hears = (write: () => void, ...expected: unknown[]) => {
    heard.length = 0;
    write();
    expect(heard).toEqual(expected);
  };

  hears(() => store.setItem('first', 'a'), ['a', null]);
  hears(() => store.setItem('first', 'a'));
  hears(() => store.setItem('second', true));
  // `hydrate` clears and refills inside one outer write, so the observer sees just the final
  // values and never the empty store between.
  hears(() => store.hydrate('{"first":"b","third":"c"}'), ['b', 'c']);
  // The texts before and after are equal, so the clearing in between goes unnoticed.
  hears(() => store.hydrate('{"first":"b","third":"c"}'));
  hears(() => store.removeItem('first'), [null, 'c']);
  hears(() => store.clearAll(), [null, null]);
  stop();
  hears(() => store.setItem('first', 'a'));
});
