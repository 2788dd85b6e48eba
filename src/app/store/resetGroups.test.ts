import { Deferred, RemoteData, computeCacheKey } from '@zq/core';
import { runInAction } from 'mobx';
import { resetGroups, type ResetGroup } from './resetGroups';
import { makeRootStore, type RootStore, type StoreName } from './RootStore';

type Operations = { reset?: unknown; clear?: unknown };

const storesOf = (root: RootStore) =>
  Object.keys(Object.getOwnPropertyDescriptors(root))
    .filter((name) => !(name in resetGroups))
    .map((name) => [name, root[name as StoreName] as Operations] as const);

/** The names of the stores that a reset empties when all have been made. */
const emptiedBy = (group: ResetGroup): string[] => {
  const emptied: string[] = [];
  const toEmpty = storesOf(makeRootStore()).map(([name]) => {
    const empty = () => emptied.push(name);
    return [name, { reset: empty, forgetAccounts: empty, forgetDetails: () => {} }];
  });
  resetGroups[group](Object.fromEntries(toEmpty));
  return emptied;
};

test('every store but one has one way to be emptied', () => {
  const ways = storesOf(makeRootStore()).map(([name, { reset, clear }]) => [
    name,
    [reset, clear].filter((operation) => typeof operation === 'function').length,
  ]);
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
] as const)('%s leaves only these as they are: %j', (group, kept) => {
  const emptied = emptiedBy(group);
  const others = storesOf(makeRootStore()).flatMap(([name]) => (emptied.includes(name) ? [] : [name]));
  expect(others.toSorted()).toEqual(kept);
});

test('the partial resets keep what their callers still need', () => {
  expect(emptiedBy('resetTunnelWero')).not.toContain('weroStore');
});

test('moved money is asked for anew wherever a balance shows', () => {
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
  expect(emptiedBy('resetAfterTransfer').toSorted()).toEqual(all.toSorted());
});

test('stores are made once, and emptied in place', () => {
  const root = makeRootStore();
  const { xtorStore } = root;
  xtorStore.setXtorValue('campagne');
  root.resetAll();
  expect(root.xtorStore).toBe(xtorStore);
  expect(xtorStore.xtor).toBe('');
});

test('an order that may be damaged is asked for anew, while a change of it keeps others waiting', async () => {
  const root = makeRootStore();
  const { detail, change } = root.permanentTransferStore.orders.of('1');
  runInAction(() => detail.cache.set(computeCacheKey(), RemoteData.failure(new Error())));
  const sent = new Deferred<void>();
  const run = change.run('Step', (noteSent) => {
    noteSent();
    return sent.promise;
  });
  root.reset();
  expect(detail.hasData()).toBe(false);
  expect(root.permanentTransferStore.orders.of('1').change.isAwaitedAt('Other')).toBe(true);
  sent.resolve();
  await run;
});
