/*
 * Checks that the stores keep nothing of one customer for the next, for several kinds of reset.
 * Each test first loads data and proves that it is there, since an empty store would pass any
 * later check. It then resets, and also resets while the simulated bank holds its answers back.
 * Answers released after that must not bring the data back.
 */
import { inspect } from 'node:util';
import { RemoteData } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { makeRootStore, type RootStore } from './RootStore';

/**
 * The promise covers the seven calls in the list. The last operations are requested beside them
 * and not awaited.
 */
const loadAll = (root: RootStore, account: string): Promise<unknown> => {
  root.lastOperationsStore.getData();
  return Promise.all([
    root.accountsStore.fetchAccounts(true),
    root.accountsStore.fetchAccounts(false),
    root.accountsStore.fetchRibAccount(account),
    root.operationsStore.fetchOperationsDetail(account, true),
    root.operationsStore.fetchOperationsDetail(account, false),
    root.authInfoStore.getAuthInfo('300'),
    root.vupriStore.fetchAccountsVuPri(),
  ]);
};

// Only this test covers `reset`. The two below leave it out, so they promise nothing about
// transfers or alerts after it.
test.each(['reset', 'resetAll', 'resetAfterSignOut', 'resetForNewcomer'] as const)(
  'after %s, the next customer sees no account of the former one, even if an answer arrives late',
  async (group) => {
    const bank = connectToBank();
    const [account] = bank.signIn('10000002').accounts;
    const root = makeRootStore();
    /** True if any store still contains the account. */
    const isAccountHeld = () => {
      // `getters` makes `inspect` read the stores behind the root's getters, which also creates
      // those not used yet. The depth and the unlimited arrays keep an account from being missed
      // because the output was cut.
      const content = inspect(root, { depth: 16, getters: true, maxArrayLength: null });
      // Looks for the number without its first six characters, so 12345678901 is searched as
      // 78901. This also finds a copy that was stored without them.
      return [account.id, account.technicalId, account.terms.number.slice(6)].some((id) =>
        content.includes(id),
      );
    };
    await loadAll(root, account.id);
    expect(isAccountHeld()).toBe(true);

    const release = bank.hold('');
    const late = loadAll(root, account.id);
    // By then, the bank has received the requests with the former customer's cookie.
    await new Promise((resolve) => setTimeout(resolve, 20));
    root[group]();
    expect(isAccountHeld()).toBe(false);
    // The next customer signs in before the release, so the late answers arrive in the new
    // session, the case that matters most.
    bank.signIn('10000004');
    release();
    await late;
    expect(isAccountHeld()).toBe(false);
  },
);

test.each(['resetAll', 'resetAfterSignOut', 'resetForNewcomer'] as const)(
  'after %s, no transfer of the former customer is left, even if an answer arrives late',
  async (group) => {
    const bank = connectToBank();
    const customer = bank.signIn('10000001');
    const { world } = bank.bank;
    const refSI = world.transfers.of(customer)[0].id;
    const b64E_idVirement = world.pelTransfers.of(customer, world.today)[0].id;
    const root = makeRootStore();
    // Looked up anew on each call, so the checks see the record that the store holds now and not
    // one from before the reset.
    const order = () => root.permanentTransferStore.orders.of(refSI).detail;
    const load = () => {
      root.ordersListVupriDataStore.getData();
      order().getData();
      root.pelHistoriqueDataStore.getData();
      root.pelDetailVirementDataStore.getData({ b64E_idVirement });
    };
    const stores = () => [
      root.ordersListVupriDataStore,
      order(),
      root.pelHistoriqueDataStore,
      root.pelDetailVirementDataStore,
    ];
    // Counts the loaded answers in all four caches. An entry still waiting or failed doesn't
    // count, so 0 means no data, not necessarily empty caches.
    const countLoaded = () =>
      stores()
        .flatMap(({ cache }): RemoteData<unknown>[] => [...cache.values()])
        .filter(RemoteData.isSuccess).length;
    // `load` returns no promise, so the test waits a fixed 200 ms instead.
    const settle = () => new Promise((resolve) => setTimeout(resolve, 200));

    load();
    await settle();
    expect(countLoaded()).toBe(4);
    root[group]();
    expect(countLoaded()).toBe(0);

    const release = bank.hold('');
    load();
    // Gives the requests time to leave while their answers are held, so that the reset falls
    // between the two.
    await settle();
    root[group]();
    release();
    await settle();
    expect(countLoaded()).toBe(0);
  },
);

test.each(['resetAll', 'resetAfterSignOut', 'resetForNewcomer'] as const)(
  'after %s, no alert of the former customer is left, even if an answer arrives late',
  async (group) => {
    const bank = connectToBank();
    const [alert] = bank.signIn('10000001').alerts;
    const root = makeRootStore();
    const { alerteStore } = root;
    const load = () => Promise.all([alerteStore.fetchAlertesNonLues(), alerteStore.fetchNouvellesAlertes()]);
    // Searches this one store for the text of the customer's first alert.
    const isAlertHeld = () => inspect(alerteStore, { depth: 16, getters: true }).includes(alert.text);
    await load();
    expect(isAlertHeld()).toBe(true);

    const release = bank.hold('');
    const late = load();
    await new Promise((resolve) => setTimeout(resolve, 20));
    root[group]();
    expect(isAlertHeld()).toBe(false);
    bank.signIn('10000004');
    release();
    await late;
    expect(isAlertHeld()).toBe(false);
  },
);
