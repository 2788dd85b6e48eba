import { openKeyValueStore } from '@zq/platform';
import { autorun } from 'mobx';
import { GlobalStorage } from './GlobalStorage';
import { flag, text, type ValuesOf } from './kinds';
import { Storage } from './Storage';
import { UserStorage } from './UserStorage';

const VALUES = { first: text, second: flag, third: text };

const newStore = (prefix: string) =>
  new Storage<ValuesOf<typeof VALUES> & { undeclared?: string }>(prefix, VALUES as never, openKeyValueStore);

test.each([
  ['nothing, without a fallback', undefined, undefined, null],
  ['nothing, with a fallback', undefined, true, true],
  ['false, which beats the fallback', 'false', true, false],
  ['null, which beats the fallback', 'null', true, null],
  ['what no store wrote', '{oops', true, true],
])('reads %s', (_, stored, fallback, expected) => {
  const store = newStore('@Read');
  store.removeItem('second');
  if (stored !== undefined) {
    store.storage.set('second', stored);
  }
  expect(fallback === undefined ? store.getItem('second') : store.getItem('second', fallback)).toBe(expected);
});

test('what an earlier build left in the place of a list or a record counts as missing', () => {
  const user = new UserStorage();
  const read = () => [
    user.getItem('widgetOrder'),
    user.getItem('rights', []),
    user.getItem('othersPageSections', { section1: true }),
  ];
  for (const left of ['null', '"[1,2]"', '42']) {
    ['widgetOrder', 'rights', 'othersPageSections'].forEach((key) => user.storage.set(key, left));
    expect(read()).toEqual([null, [], { section1: true }]);
  }
  user.setItem('widgetOrder', [1, 2]);
  expect(user.getItem('widgetOrder')).toEqual([1, 2]);
});

test('an absent value leaves the stored one in place, a text comes back as it went', () => {
  const store = newStore('@Write');
  store.setItem('first', 'abc');
  store.setItem('first', undefined);
  expect(store.storage.get('first')).toBe('"abc"');
  expect(store.getItem('first')).toBe('abc');
});

test('a snapshot carries declared keys only, and brings back whatever it holds', () => {
  const store = newStore('@Snapshot');
  store.setItem('third', 'c');
  store.setItem('first', 'a');
  store.storage.set('undeclared', '"x"');
  expect(store.serialize()).toBe('{"first":"a","third":"c"}');

  store.hydrate('{"second":true,"undeclared":"y"}');
  expect([store.getItem('first'), store.getItem('second'), store.getItem('undeclared')]).toEqual([
    null,
    true,
    'y',
  ]);
  expect(() => store.hydrate('not a snapshot')).toThrow(SyntaxError);
  expect(store.getItem('second')).toBe(true);
});

test('the first start marks the version, a later one finds it, an erased store is marked anew', async () => {
  const store = newStore('@Version');
  expect(store.getLocalStorageVersion()).toBe(0);
  await store.migrate();
  expect([await store.isReady(), store.isStorageUpToDate()]).toEqual([true, true]);

  store.clearAll();
  const nextStart = newStore('@Version');
  expect(nextStart.isStorageUpToDate()).toBe(false);
  await nextStart.migrate();
  expect(nextStart.isStorageUpToDate()).toBe(true);
});

test('a store that cannot be written is ready with false, and holds what it is given until it is erased', async () => {
  const broken = () => {
    throw new Error('disk full');
  };
  const store = new Storage('@Broken', VALUES, () => ({
    get: broken,
    set: broken,
    remove: broken,
    clear: broken,
  }));
  store.setItem('first' as never, 'a' as never);
  expect(store.getItem('first' as never)).toBe('a');
  store.clearAll();
  await store.migrate();
  expect(await store.isReady()).toBe(false);
  expect(store.getItem('first' as never, 'fallback' as never)).toBe('fallback');
});

test('both stores declare their keys in the order of the snapshots', () => {
  expect([new GlobalStorage().keys.length, new UserStorage().keys.length]).toEqual([27, 45]);
  expect(new UserStorage().keys.slice(0, 3)).toEqual([
    'connexionCount',
    'biometricModalNotNowPressed',
    'biometricModalDisable',
  ]);
});

test('whoever follows a value hears of each change of it, once, and of no other', () => {
  const store = newStore('@Followed');
  const heard: unknown[] = [];
  const stop = autorun(() => heard.push([store.getItem('first'), store.getItem('third')]));
  const hears = (write: () => void, ...expected: unknown[]) => {
    heard.length = 0;
    write();
    expect(heard).toEqual(expected);
  };

  hears(() => store.setItem('first', 'a'), ['a', null]);
  hears(() => store.setItem('first', 'a'));
  hears(() => store.setItem('second', true));
  hears(() => store.hydrate('{"first":"b","third":"c"}'), ['b', 'c']);
  hears(() => store.hydrate('{"first":"b","third":"c"}'));
  hears(() => store.removeItem('first'), [null, 'c']);
  hears(() => store.clearAll(), [null, null]);
  stop();
  hears(() => store.setItem('first', 'a'));
});
