/*
 * Plays a change of customer against the sandbox bank, once for each reset that may come between
 * two customers. One round of loads is complete before the reset and a second is still on its way,
 * so both stored data and late answers are tried.
 */
import { inspect } from 'node:util';
import { connectToBank } from '../../sandbox/testing';
import { RootStore } from './RootStore';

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

// Narrower groups such as `resetForPage` are left out, since they serve the same customer.
test.each(['reset', 'resetAll', 'resetAfterSignOut', 'resetForNewcomer'] as const)(
  'after %s the next customer sees nothing of the former one, neither loaded nor late',
  async (group) => {
    const bank = connectToBank();
    const [account] = bank.signIn('10000002').accounts;
    const root = new RootStore();
    /** Whether any store still holds the account, wherever in it. */
    const isAccountHeld = () => {
      // Stores are reached through the root's map; `maxArrayLength: null` keeps long lists from
      // being cut short.
      const content = inspect(root, { depth: 16, getters: true, maxArrayLength: null });
      return [account.id, account.technicalId, account.terms.number.slice(6)].some((id) =>
        content.includes(id),
      );
    };
    await loadAll(root, account.id);
    // Without this check the test would also pass if nothing had been loaded.
    expect(isAccountHeld()).toBe(true);

    const release = bank.hold('');
    const late = loadAll(root, account.id);
    // By then the bank has the requests, with the former customer's cookie.
    await new Promise((resolve) => setTimeout(resolve, 20));
    root[group]();
    expect(isAccountHeld()).toBe(false);
    bank.signIn('10000004');
    release();
    await late;
    expect(isAccountHeld()).toBe(false);
  },
);
