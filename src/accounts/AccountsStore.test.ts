/*
 * Runs the accounts store against the sandbox bank, which can hold, delay or fail its answers and
 * logs each request. The tests cover the order of the list, loads that overlap or are cleared,
 * failures and their messages, and balances that have changed. `fetchAccounts` resolves to whether
 * there is a list in the end, and `shown` collects the messages that the customer would see.
 */
import { Modal } from '@zq/components';
import { RemoteData, RequestServiceBase } from '@zq/core';
import { autorun } from 'mobx';
import { connectToBank } from '../../sandbox/testing';
import { AccountsStore } from './AccountsStore';

const LIST = 'liste-prestations-authsec.json';

const labelsOf = (store: AccountsStore) => store.allAccounts?.map(({ labelToDisplay }) => labelToDisplay);

/**
 * Waits until the bank has received a first request for the list, so that a test can step in while
 * the answer is still on its way. It returns at once if the log already has one.
 */
const untilAsked = async (bank: ReturnType<typeof connectToBank>) => {
  while (bank.log(LIST).length === 0) {
    await new Promise((resolve) => setTimeout(resolve, 1));
  }
};

let shown: unknown[];

beforeEach(() => {
  shown = [];
  // Records the content of each modal instead of showing it, so no component has to be rendered.
  Modal.modalActionsRef = { show: ({ modalChildren }) => shown.push(modalChildren) };
});

test('lists every account once: current accounts, loans, then savings', async () => {
  connectToBank().signIn('10000001');
  const store = new AccountsStore();
  expect([store.allAccounts, store.hasAccounts, store.recieveDataButHasntAccount]).toEqual([
    null,
    false,
    false,
  ]);

  await expect(store.fetchAccounts(true)).resolves.toBe(true);

  expect(store.hasAccounts).toBe(true);
  expect(labelsOf(store)).toEqual([
    'Compte courant',
    'Compte joint',
    'Compte courant Léo',
    'Compte de M. Henri Moreau',
    'Crédit Fluvia',
    'Crédits immobiliers',
    'Crédits à la consommation',
    'Livret A',
    'Livret Développement Durable et Solidaire',
    'Compte sur livret',
    'Assurance vie Vistela',
    'PER Sorbel',
    'Compte-titres',
    'PEA espèces',
    'PEL',
    'Compte à terme 3 ans',
  ]);
  expect(store.accounts('COMPTES_EXTERNES')).toBeUndefined();
  expect(store.soldeGroupe('COMPTE_EPARGNE')).toMatchObject({ solde: 30452.33, devise: 'EUR' });
});

test('ignores an answer for the previous customer', async () => {
  const bank = connectToBank();
  const store = new AccountsStore();
  const release = bank.hold(LIST);
  bank.signIn('10000001');
  const first = store.fetchAccounts(true);

  // The answer is still held here, so it arrives after the reset. It must neither fill the store
  // nor make the first load count as a success.
  store.reset();
  expect(store.remoteAccountsList).toEqual(RemoteData.initial());
  release();
  await expect(first).resolves.toBe(false);
  expect(store.allAccounts).toBeNull();

  bank.signIn('10000005');
  await store.fetchAccounts(true);
  expect(labelsOf(store)).toEqual(['Livret A']);
});

// Both cases clear the store while `untilAccounts` waits. After a mere reset it sends a second
// request and gets the list. After `abortAll` it stops with one request and no list.
test.each([
  ['asks for the list once more if an order clears it while a link waits for it', () => {}, 2],
  ['asks for nothing more if the session ends', () => RequestServiceBase.abortAll(), 1],
])('%s', async (_, end, requests) => {
  const bank = connectToBank();
  bank.signIn('10000005');
  const store = new AccountsStore();
  const release = bank.hold(LIST);
  const accounts = store.untilAccounts();
  // Without this wait, the reset could come before the first request has reached the bank, and the
  // number of requests would prove nothing.
  await untilAsked(bank);
  end();
  store.reset();
  release();
  await accounts;
  expect(bank.log(LIST)).toHaveLength(requests);
  expect(store.hasAccounts).toBe(requests === 2);
});

test('keeps the old list on screen while a new one loads', async () => {
  const bank = connectToBank();
  const customer = bank.signIn('10000002');
  const store = new AccountsStore();
  await store.fetchAccounts(true);
  const balances: unknown[] = [];
  const stop = autorun(() => balances.push(store.allAccounts?.[0]?.soldes?.soldeTotal));

  Object.assign(customer.accounts[0], { balance: 1 });
  await store.fetchAccounts(true);
  stop();

  // The sandbox counts in cents, so a balance of 1 becomes 0.01. An `undefined` between the two
  // values would mean that the list had vanished during the load.
  expect(balances).toEqual([642.17, 0.01]);
});

test('ignores a load that fails after a newer one has started', async () => {
  const bank = connectToBank();
  bank.signIn('10000002');
  const store = new AccountsStore();
  bank.fail(LIST, { raison: 'err_tech' });
  bank.delay(LIST, 50);
  const first = store.fetchAccounts(true);
  await untilAsked(bank);
  // The first request has already met the fault, so only the second one gets a good answer.
  bank.bank.faults.clear();

  await expect(store.fetchAccounts(true)).resolves.toBe(true);
  // The first load failed, but it waits for the one that took its place and gives that one's
  // result.
  await expect(first).resolves.toBe(true);
  expect(labelsOf(store)).toEqual(['Compte courant']);
  expect(shown).toEqual([]);
});

test('shows a refusal once and keeps it until a retry is answered', async () => {
  const bank = connectToBank();
  bank.signIn('10000004');
  const store = new AccountsStore();
  await expect(store.fetchAccounts(true)).resolves.toBe(false);
  expect(shown).toEqual(['Le service est momentanément indisponible. Veuillez réessayer ultérieurement.']);

  const states: string[] = [];
  const stop = autorun(() => states.push(store.remoteAccountsList.tag));
  await expect(store.fetchAccounts(true)).resolves.toBe(true);
  stop();

  // `autorun` notes the failure at once, then only the success. No pending state appears between
  // them, because the failure stays on screen during the retry.
  expect(states).toEqual(['RemoteFailure', 'RemoteSuccess']);
  expect(shown).toHaveLength(1);
});

test('shows no message if the transport has already shown the failure', async () => {
  const bank = connectToBank();
  bank.signIn('10000002');
  // Here the request itself fails with status 500, whereas a refusal is an answer that gives a
  // reason. The store only shows a message of its own for the refusal.
  bank.fail(LIST, { status: 500 });
  const store = new AccountsStore();
  await store.fetchAccounts(true);

  expect(store.remoteAccountsList.tag).toBe('RemoteFailure');
  expect(shown).toEqual([]);
});

test('uses the list without amounts if the one with amounts has failed', async () => {
  const bank = connectToBank();
  bank.signIn('10000002');
  // `times: 1` makes only the first request fail, so the one without amounts succeeds.
  bank.fail(LIST, { status: 500, times: 1 });
  const store = new AccountsStore();
  await store.fetchAccounts(true);
  await store.fetchAccounts(false);

  expect(labelsOf(store)).toEqual(['Compte courant']);
  expect(bank.log(LIST).map(({ parameters }) => parameters)).toEqual([
    { n10_avecMontant: '1' },
    { n10_avecMontant: '0' },
  ]);
});

test('notices a new balance even if the bank counts that of another account differently above its operations', async () => {
  const bank = connectToBank();
  const [first, second] = bank.signIn('10000001').accounts;
  const store = new AccountsStore();
  await store.fetchAccounts(true);
  const asked = () => bank.log(LIST).length;

  // The noted balance is 1, but the bank's list still gives another amount for this account, so
  // nothing new is found.
  await expect(store.noteBalance(first.technicalId, 1)).resolves.toBe(false);
  // 200 cents at the bank are the 2 that the next line notes, so this time the new list agrees.
  second.balance = 200;
  await expect(store.noteBalance(second.technicalId, 2)).resolves.toBe(true);
  expect(store.allAccounts?.[1].soldes?.soldeTotal).toBe(2);

  // The balance of the first account always differs, so another list would bring nothing new.
  expect(asked()).toBe(3);
  // Noting the same balance for the first account again must not cause a fourth request.
  await store.noteBalance(first.technicalId, 1);
  expect(asked()).toBe(3);
});
