/*
 * Checks how long a secret code waits for the bank's answers to orders. The tests run on fake
 * timers, but the noted orders and operations live in collections of the module, which the tests
 * share.
 */
import { noteOperation, noteOrder, untilOrdersNamed } from './ordersAsked';
import { SeaTemplateId } from './SeaTemplateId';
import type { TransactionInfo } from './transactionInfo';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const { signal } = new AbortController();

/**
 * The operation must be noted first, because `untilOrdersNamed` returns at once for one that it
 * doesn't know.
 */
const wait = (transactionId: string, operation: Partial<TransactionInfo> = {}) => {
  noteOperation({ transactionId, ...operation } as TransactionInfo);
  const end = jest.fn();
  void untilOrdersNamed(transactionId).then(end);
  return end;
};

test('a code waits until the bank has answered all orders, but no more than a minute after the order', async () => {
  noteOrder(new Promise(() => {}), signal);
  noteOrder(Promise.resolve(true), signal);
  await jest.advanceTimersByTimeAsync(30_000);
  const end = wait('beneficiary');
  await jest.advanceTimersByTimeAsync(29_000);
  expect(end).not.toHaveBeenCalled();
  // The orders were noted at 0 s. 30 + 29 + 2.001 s make 61.001 s, just past `LIMIT_MS` and the
  // timer without delay that follows it.
  await jest.advanceTimersByTimeAsync(2_001);
  expect(end).toHaveBeenCalled();
});

test.each([
  ['a payment by card', { seaTemplateId: SeaTemplateId.SEA_T_3DS }],
  ['a sign-in', { transactionType: 'OOBA' }],
])('the code for %s never waits', async (name, operation) => {
  noteOrder(new Promise(() => {}), signal);
  const end = wait(name, operation);
  await jest.advanceTimersByTimeAsync(0);
  expect(end).toHaveBeenCalled();
});
