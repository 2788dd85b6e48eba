/*
 * Checks which stores each reset group empties. Most tests hand a group fake stores that note
 * their own name when emptied, so what a group spares is found by comparing those notes with the
 * full list of names. That list comes from a real root store, so a new store joins the checks
 * without an edit here. The last two tests reset a real root store instead, to show that store
 * objects and the lock of a running change survive.
 */
import { Deferred, RemoteData, computeCacheKey } from '@zq/core';
import { runInAction } from 'mobx';
import { resetGroups, type ResetGroup } from './resetGroups';
import { makeRootStore, type RootStore, type StoreName } from './RootStore';

type Operations = { reset?: unknown; clear?: unknown };

/**
 * Own property descriptors also list properties that aren't enumerable, which `Object.keys(root)`
 * alone would miss. Names that are also reset groups are left out, because the root carries those
 * functions beside its stores.
 */
const storesOf = (root: RootStore) =>
  Object.keys(Object.getOwnPropertyDescriptors(root))
    .filter((name) => !(name in resetGroups))
    .map((name) => [name, root[name as StoreName] as Operations] as const);

/** Returns the names of the stores that a reset empties if all of them exist. */
const emptiedBy = (group: ResetGroup): string[] => {
  const emptied: string[] = [];
  const toEmpty = storesOf(makeRootStore()).map(([name]) => {
    // Whichever function a group calls, the same name is noted: `forgetAccounts` counts for
    // vupriStore, `resetOperations` for operationsStore. `forgetDetails` notes nothing, because it
    // clears only a part, so permanentTransferStore still counts as kept by `reset`.
    const empty = () => emptied.push(name);
    return [name, { reset: empty, forgetAccounts: empty, resetOperations: empty, forgetDetails: () => {} }];
  });
  // Every store must be present here: the groups built on `emptyAllBut` go through the keys they
  // are given, and the others skip a store that is absent.
  resetGroups[group](Object.fromEntries(toEmpty));
  return emptied;
};

test('every store except one has exactly one function that empties it', () => {
  const ways = storesOf(makeRootStore()).map(([name, { reset, clear }]) => [
    name,
    [reset, clear].filter((operation) => typeof operation === 'function').length,
  ]);
  // With both functions, `empty` would call only `reset`; with neither, it would pass over the
  // store silently. contactStore may have none because each group that empties all but a few keeps
  // it.
  expect(ways.filter(([, count]) => count !== 1)).toEqual([['contactStore', 0]]);
});

test.each([
  ['resetAll', ['contactStore']],
  ['resetAfterSignOut', ['authInfoStore', 'contactStore']],
  [
    'resetForNewcomer',
    ['authInfoStore', 'authenticationNavigationStore', 'contactStore', 'performanceStore', 'xtorStore'],
  ],
  [
    'reset',
    [
      'alerteStore',
      'authInfoStore',
      'authenticationNavigationStore',
      'beneficiaryChanges',
      'changeCodeSecStore',
      'contactStore',
      'countriesVupriDataStore',
      'ordersListVupriDataStore',
      'pelDetailVirementDataStore',
      'performanceStore',
      'permanentTransferStore',
      'xtorStore',
      'zoneSecuStore',
    ],
  ],
] as const)('%s empties all stores except these: %j', (group, kept) => {
  const emptied = emptiedBy(group);
  const others = storesOf(makeRootStore()).flatMap(([name]) => (emptied.includes(name) ? [] : [name]));
  // The kept names in the table must be in sorted order, since only the found names are sorted
  // here.
  expect(others.toSorted()).toEqual(kept);
});

test('a reset of the steps of a Wero payment keeps the Wero store', () => {
  expect(emptiedBy('resetTunnelWero')).not.toContain('weroStore');
});

test('a transfer empties every store with a balance', () => {
  const elsewhere = [
    'abmOperationsStore',
    'ordersListVupriDataStore',
    'pelListeComptesDataStore',
    'vupriStore',
    'weroListAccountsDataStore',
    'weroListAccountsRequestDataStore',
    'weroListQrCodeDataStore',
  ];
  expect(emptiedBy('resetBalancesElsewhere').toSorted()).toEqual(elsewhere);
  const all = [...elsewhere, 'accountsStore', 'operationsStore'];
  // Both sides are sorted, so the order in which a group empties its stores doesn't matter.
  expect(emptiedBy('resetAfterTransfer').toSorted()).toEqual(all.toSorted());
});

test('a store is created once, and a reset keeps the object', () => {
  const root = makeRootStore();
  const { xtorStore } = root;
  xtorStore.setXtorValue('campagne');
  root.resetAll();
  expect(root.xtorStore).toBe(xtorStore);
  expect(xtorStore.xtor).toBe('');
});

test('clears an order that may be damaged, but keeps the lock of a change that is on its way', async () => {
  const root = makeRootStore();
  const { detail, change } = root.permanentTransferStore.orders.of('1');
  runInAction(() => detail.cache.set(computeCacheKey(), RemoteData.failure(new Error())));
  const sent = new Deferred<void>();
  // The change stays under way through the reset, because its promise settles only when `sent` is
  // resolved below.
  const run = change.run('Step', (noteSent) => {
    noteSent();
    return sent.promise;
  });
  root.reset();
  expect(detail.hasData()).toBe(false);
  // The order is looked up again, so this also fails if the reset replaced the order by a new one
  // without the lock.
  expect(root.permanentTransferStore.orders.of('1').change.isAwaitedAt('Other')).toBe(true);
  sent.resolve();
  await run;
});
