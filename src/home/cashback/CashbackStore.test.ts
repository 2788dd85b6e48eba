/*
 * Runs the store against a simulated bank and checks that the key is loaded before the kitty, and
 * what is left in the store after a refusal, a failure or a reset. The results are read from the
 * store's state and from the bank's log of requests.
 */
import { RemoteData } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { amountOf } from './cashbackRules';
import { CashbackStore } from './CashbackStore';

const PARTNER = 'api/ZQcashback/';

/**
 * Reduces the state to one value that is easy to compare: the euros after a success, otherwise the
 * tag, such as `RemoteInitial`.
 */
const found = ({ remoteInfoCagnotteCashback: kitty }: CashbackStore) =>
  RemoteData.isSuccess(kitty) ? amountOf(kitty.value) : kitty.tag;

test('loads the kitty from the partner with a key from the bank, each only once', async () => {
  const bank = connectToBank();
  bank.signIn('10000002');
  const store = new CashbackStore();
  // Both calls start before there is a key. They share its request, and the second then finds the
  // kitty pending and doesn't ask for it again.
  await Promise.all([store.fetchInfoCagnotteCashback(), store.fetchInfoCagnotteCashback()]);
  expect(found(store)).toBe(12.5);
  expect(bank.log('get-token-cashback-authsec.json')).toHaveLength(1);
  expect(bank.log(PARTNER)).toHaveLength(1);
});

test('sends nothing to the partner if the customer doesn’t get the service', async () => {
  const bank = connectToBank();
  bank.signIn('10000005');
  const store = new CashbackStore();
  await store.fetchInfoCagnotteCashback();
  expect(found(store)).toBe('RemoteInitial');
  expect(bank.log(PARTNER)).toEqual([]);
});

test('reports a failure until the partner sends a usable kitty', async () => {
  const bank = connectToBank();
  const customer = bank.signIn('10000002');
  const { kitty } = customer;
  customer.kitty = { available: 1_250, leftOn: '2026-03-01' };
  const store = new CashbackStore();
  await store.fetchInfoCagnotteCashback();
  expect(found(store)).toBe('RemoteFailure');
  customer.kitty = kitty;
  // The same store is used again, so this also shows that an earlier failure doesn't block a new
  // load.
  await store.fetchInfoCagnotteCashback();
  expect(found(store)).toBe(12.5);
});

test('a kitty that arrives after a reset is not shown to the next customer', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  const store = new CashbackStore();
  const release = bank.hold(PARTNER);
  const late = store.fetchInfoCagnotteCashback();
  // Gives the first call time to get its key and reach the held request, so that the reset happens
  // while the kitty is on its way.
  await new Promise((resolve) => setTimeout(resolve, 20));
  store.reset();
  bank.signIn('10000002');
  // The old answer is let through only after the next customer has signed in, which is the moment
  // when it could end up in the wrong session.
  release();
  await late;
  expect(found(store)).toBe('RemoteInitial');
  await store.fetchInfoCagnotteCashback();
  expect(found(store)).toBe(12.5);
});
