/*
 * Checks the services against a sandbox bank: which parameters arrive there, how a refusal comes
 * back and when the store sends a new request.
 */
import { Either, serviceBuilder } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import {
  buildLastOperationsStore,
  fetchOperations,
  fetchOperationsFilteredByLabelAndByNbMonth,
} from './services';

/**
 * Contains +, / and =, which have a meaning of their own in a URL, so the comparison below fails
 * if they don't arrive unchanged.
 */
const ID = 'Ab+/cQ==';
const sent = (bank: ReturnType<typeof connectToBank>) => bank.log().map(({ parameters }) => parameters);

it('sends exactly the account, the batch and the label', async () => {
  const bank = connectToBank();
  bank.signIn('10000002');
  await fetchOperations(ID, false, true, '');
  await fetchOperations(ID, true, true);
  await fetchOperations(ID, false, true, '  ');
  await fetchOperations(ID, true, false);
  await fetchOperationsFilteredByLabelAndByNbMonth({
    b64e200_prestationIdTechnique: ID,
    cl200_libelleOperation: 'loyer',
  });

  const account = { b64e200_prestationIdTechnique: ID };
  // An empty label is left out, but two spaces are sent. Future operations get only the account,
  // even when `more` is true. The number of months defaults to 3.
  expect(sent(bank)).toEqual([
    { ...account, an200_operationsSupplementaires: 'false' },
    { ...account, an200_operationsSupplementaires: 'true' },
    { ...account, an200_operationsSupplementaires: 'false', cl200_libelleOperation: '  ' },
    account,
    { ...account, cl200_libelleOperation: 'loyer', n10_nbMois: '3' },
  ]);
});

it('returns a refusal as a failure', async () => {
  connectToBank().signIn('10000002');
  expect(Either.isLeft(await fetchOperations('dW5rbm93bg==', false, true))).toBe(true);
});

it('requests the newest operations only once, until they are cleared', async () => {
  const bank = connectToBank();
  const store = buildLastOperationsStore(serviceBuilder);
  const first = store.getData();
  expect(store.getData()).toBe(first);
  store.clearData();
  store.getData();
  await new Promise((resolve) => setTimeout(resolve, 50));
  // One request for the first two calls, and one after `clearData`.
  expect(bank.log('ope_compte.json')).toHaveLength(2);
});
