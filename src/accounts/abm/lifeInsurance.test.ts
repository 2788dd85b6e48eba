/*
 * Runs the two life-insurance stores against a sandbox bank. The tests read the state of a store
 * for its result and the bank's log for the requests behind it, so they also prove which requests
 * were not sent.
 */
import { RemoteData } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { AccountsStore } from '@/accounts/AccountsStore';
import { connectToBank } from '../../../sandbox/testing';
import { LifeInsuranceOperationsStore } from './LifeInsuranceOperationsStore';
import { PelagioAccountsStore } from './PelagioAccountsStore';

const PRIVATE = '10000003';
const HISTORY = 'restituerHistoriqueOperations.json';
const LIST = 'liste-prestations-authsec.json';

/**
 * Gives pending answers and reactions 20 ms to run, for calls that a test can't await.
 */
const turn = () => new Promise((resolve) => setTimeout(resolve, 20));

test('reads a history to its end, then the characteristics and the summary', async () => {
  const bank = connectToBank();
  const { mobileId } = bank.signIn(PRIVATE).accounts.find(({ terms }) => terms.product === 'VISTELA')!;
  const store = new LifeInsuranceOperationsStore();
  store.setActivePrestation(mobileId);
  await store.fetchOperationsDetail(mobileId);
  await store.updateListOperations(mobileId);
  // The first call holds 15 of 16 operations and asks from rank 16. This one finds the list
  // complete and sends nothing.
  await store.updateListOperations(mobileId);
  expect(store.decryptedOperations).toMatchObject({ value: { blocOperations: { nbTotalOcc: 16 } } });
  expect(bank.log(HISTORY).map(({ parameters }) => parameters.n15_rangOcc)).toEqual(['1', '16']);

  // The address of the characteristics comes with the operations, so these must have loaded first.
  // The summary needs only the active id.
  await store.fetchCharacteristics();
  expect(store.decryptedCharacteristics).toMatchObject({ value: { sections: expect.any(Array) } });
  await store.fetchLifeInsuranceSynthesis();
  expect(store.decryptedCharacteristics).toMatchObject({ value: { valorisation: expect.any(Object) } });
});

/**
 * Reduces the state to label and address pairs, or to its tag if it isn't a success.
 */
const found = ({ pelagioAccounts }: PelagioAccountsStore) =>
  RemoteData.isSuccess(pelagioAccounts)
    ? pelagioAccounts.value.map(({ labelToDisplay, url }) => [labelToDisplay, url])
    : pelagioAccounts.tag;

test('finds the contracts whose button names the offer, however it is written', async () => {
  const bank = connectToBank();
  bank.signIn(PRIVATE);
  const store = new PelagioAccountsStore(new AccountsStore());
  // One failed history is enough to fail the whole list. The failure happens once, so the second
  // fetch succeeds.
  bank.fail(HISTORY, { raison: 'err_tech', times: 1 });
  await store.fetchPelagioAccounts();
  expect(found(store)).toBe('RemoteFailure');
  await store.fetchPelagioAccounts();
  expect(found(store)).toEqual([['Assurance vie Vistela Patrimoine', '/icd/plg/contrat.html']]);
});

test('requests no history for a customer without life insurance', async () => {
  const bank = connectToBank();
  bank.signIn('10000002');
  const store = new PelagioAccountsStore(new AccountsStore());
  await store.fetchPelagioAccounts();
  // An empty list is a success, not a failure.
  expect(found(store)).toEqual([]);
  expect(bank.log(HISTORY)).toEqual([]);
});

test('stops waiting for the accounts after a reset, which is no fault to report', async () => {
  const recordError = jest.spyOn(crashlytics, 'recordError');
  const bank = connectToBank();
  bank.signIn(PRIVATE);
  // The wait ends only on a successful list, so this failure keeps the fetch pending until the
  // reset.
  bank.fail(LIST, { raison: 'err_tech', times: 1 });
  const accountsStore = new AccountsStore();
  const store = new PelagioAccountsStore(accountsStore);
  void store.fetchPelagioAccounts();
  await turn();
  store.reset();
  accountsStore.reset();
  // This list would have ended the wait and started the history requests if the reset hadn't
  // aborted it.
  await accountsStore.fetchAccounts(true);
  await turn();
  expect(bank.log(HISTORY)).toEqual([]);
  expect(found(store)).toBe('RemoteInitial');
  expect(recordError).not.toHaveBeenCalled();
});
