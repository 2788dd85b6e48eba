/*
 * Runs the operations store against a simulated bank, with a real accounts store in between. Each
 * test starts with the accounts loaded and a savings product active, but no operations read. The
 * tests then drive the store as the screens do, with a first fetch followed by further pages, and
 * check both the list it holds and the requests that the bank has logged.
 */
import { RemoteData } from '@zq/core';
import { AccountsStore } from '@/accounts/AccountsStore';
import { connectToBank } from '../../../sandbox/testing';
import { ABMOperationsStore } from './ABMOperationsStore';

const SAVER = '10000007';
const LIST = 'listeOperations.json';
const FUTURE = 'listeOperationsFutures.json';

let bank: ReturnType<typeof connectToBank>;
let store: ABMOperationsStore;
let book: string;
let advance: string;

// The accounts must be loaded before any operations, because the store finds the product in that
// list and requests nothing if it isn't there.
beforeEach(async () => {
  bank = connectToBank();
  const { accounts } = bank.signIn(SAVER);
  const idOf = (product: string) => accounts.find(({ terms }) => terms.product === product)!.mobileId;
  book = idOf('LIVRET_EPARGNE_POPULAIRE');
  advance = idOf('AVANCE_PATRIMOINE');
  const accountsStore = new AccountsStore();
  await accountsStore.fetchAccounts(true);
  store = new ABMOperationsStore(accountsStore);
  store.setActivePrestation(book);
  store.setIsOperationFuture(false);
});

/**
 * Undefined unless the operations have loaded, so `elements` gives an empty list while they are
 * missing or failed.
 */
const held = () =>
  RemoteData.isSuccess(store.decryptedOperations)
    ? store.decryptedOperations.value.blocOperations
    : undefined;
const elements = () => held()?.elements ?? [];
const more = () => store.updateListOperations(book);

// Pages hold 15 operations, so the 40 arrive as 15, 30 and 40, and the requests start at ranks 1,
// 16 and 31.
test('reads a list to its end, page by page', async () => {
  await store.fetchOperationsDetail(book);
  const first = elements();
  await more();
  expect(held()).toMatchObject({ nbTotalOcc: 40, numBloc: 16 });
  expect(elements().slice(0, 15)).toEqual(first);
  await more();
  await more();
  expect(elements()).toHaveLength(40);
  expect(bank.log(LIST).map(({ parameters }) => [parameters.n15_rangOcc, parameters.n15_numBloc])).toEqual([
    ['1', '1'],
    ['16', '16'],
    ['31', '31'],
  ]);
});

test('shows each operation once, even if another is booked between two pages', async () => {
  // The labels are copied before the new booking, so the expected list lacks it. The booking moves
  // the older operations down one rank, and the next page can then repeat one that is already
  // held.
  const account = bank.bank.world.customer(SAVER)!.accounts.find(({ mobileId }) => mobileId === book)!;
  const whole = account.operations.map(({ label }) => label);
  await store.fetchOperationsDetail(book);
  account.book({ ...account.operations[0], label: 'VIR ANNIVERSAIRE' });
  await more();
  await more();
  await more();
  expect(elements().map(({ libelle }) => libelle)).toEqual(whole);
});

test('requests future operations once and shows none of them twice', async () => {
  await store.fetchOperationsDetail(book);
  // Switching empties the list but keeps the active product, so the same id can be fetched
  // straight away.
  store.setIsOperationFuture(true);
  expect(store.decryptedOperations.tag).toBe('RemoteInitial');
  await store.fetchOperationsDetail(book);
  const { length } = elements();
  await more();
  expect(elements()).toHaveLength(length);
  expect(bank.log(FUTURE)).toHaveLength(1);
  expect(bank.log(FUTURE)[0].parameters).toHaveProperty('a100_timestampPremierAppel', '');
});

test('ignores an answer for a product that is no longer active', async () => {
  // The answer is held back until the other product is active, so it arrives too late to be
  // wanted.
  const release = bank.hold(LIST);
  const late = store.fetchOperationsDetail(book);
  store.setActivePrestation(advance);
  store.setIsOperationFuture(false);
  release();
  await late;
  expect(store.decryptedOperations.tag).toBe('RemoteInitial');
});

test('keeps the list if a page is refused, but fails if a page is unreadable', async () => {
  await store.fetchOperationsDetail(book);
  // Only one request is refused, so the next `more` gets an answer again, this time one that can't
  // be decrypted.
  bank.fail(LIST, { raison: 'err_tech', times: 1 });
  await more();
  expect(elements()).toHaveLength(15);
  bank.spoilEncryption();
  await more();
  expect(store.decryptedOperations.tag).toBe('RemoteFailure');
  expect(store.isOperationsRefreshing).toBe(false);
});

test('reads a list without a length until a page has no operations', async () => {
  bank.leaveOut(LIST, 'donnees.blocOperations.nbTotalOcc');
  await store.fetchOperationsDetail(book);
  await more();
  expect(elements()).toHaveLength(30);
  // The page without operations ends the list: the last `more` sends nothing, which leaves three
  // requests in the log.
  bank.leaveOut(LIST, 'donnees.blocOperations.elements');
  await more();
  await more();
  expect(elements()).toHaveLength(30);
  expect(bank.log(LIST)).toHaveLength(3);
  bank.leaveOut(LIST, 'donnees');
  await store.fetchOperationsDetail(book);
  expect(store.decryptedOperations.tag).toBe('RemoteFailure');
});

test('loads the characteristics from the address in the operations', async () => {
  // The address comes with the operations, so nothing can be requested before them and the state
  // stays initial.
  await store.fetchCharacteristics();
  expect(store.decryptedCharacteristics.tag).toBe('RemoteInitial');
  await store.fetchOperationsDetail(book);
  await store.fetchCharacteristics();
  expect(store.decryptedCharacteristics).toMatchObject({ value: { sections: expect.any(Array) } });
  // Activating the product that is already active must not discard what has been loaded.
  store.setActivePrestation(book);
  expect(store.decryptedCharacteristics.tag).toBe('RemoteSuccess');
});

test("requests nothing for a product that the customer doesn't have", async () => {
  await store.fetchOperationsDetail('unknown');
  expect(store.decryptedOperations.tag).toBe('RemoteInitial');
});
