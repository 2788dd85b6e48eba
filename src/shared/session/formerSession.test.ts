/*
 * Checks how a session that the bank still knows from an earlier run is ended when the program
 * starts again. Each test begins with a customer signed in at a sandbox bank, delays or breaks the
 * reading of the cookies, and mounts the clearing hook. The bank's log then shows which requests
 * carried a session. The root store is shared by all tests, while the bank is connected anew for
 * each.
 */
import { renderHook } from '@testing-library/react-native';
import { Deferred, ENV, useClearSessionCookies } from '@zq/core';
import { cookies } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { beginArrival } from '@/links/arrival';
import { connectToBank } from '../../../sandbox/testing';
import { noteCustomer } from './session';

const root = createRootStore();
/**
 * Taken before a spy replaces it, so that the delayed mock can still go on to the real read.
 */
const { read } = cookies;
let bank: ReturnType<typeof connectToBank>;

beforeEach(() => {
  bank = connectToBank();
  bank.signIn('10000001');
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const startAgain = () => renderHook(() => useClearSessionCookies(ENV.zqSiteBaseUrl));
/**
 * Requests sent without a session are logged with null, so an empty list means that nothing went
 * out in the customer's name.
 */
const requestsOfCustomer = () => bank.log().filter(({ session }) => session !== null);

test.each<[string, () => Promise<unknown>]>([
  ['a link to the accounts', () => beginArrival().then(() => root.accountsStore.fetchAccounts(true))],
  ['the check of the level', () => root.authInfoStore.getAuthInfo('300')],
  ['the balance before the sign-in', root.gaugeStore.fetchGaugeInfos],
  ['any other request', () => root.accountsStore.fetchAccounts(true)],
])('%s waits until the cookies of an earlier run are removed', async (_, ask) => {
  const late = new Deferred<void>();
  jest.spyOn(cookies, 'read').mockImplementationOnce((url) => late.promise.then(() => read(url)));
  startAgain();
  const isDone = jest.fn();
  const asked = ask().then(isDone);
  // Leaves real time for a request that doesn't wait to finish, which would fail the next check.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(isDone).not.toHaveBeenCalled();
  late.resolve();
  await asked;
  expect(requestsOfCustomer()).toEqual([]);
});

test('a former session that has come back opens the accounts only to a customer who has signed in', async () => {
  // False although the bank has a session for 10000001: `noteCustomer` has not run yet.
  expect(await root.authInfoStore.getAuthInfo('300')).toBe(false);
  bank.signIn('10000001');
  noteCustomer();
  expect(await root.authInfoStore.getAuthInfo('300')).toBe(true);
});

test.each<[string, () => Promise<never>]>([
  ['can’t remove', () => Promise.reject(new Error('no storage'))],
  ['never removes', () => new Promise(() => {})],
])('the bank ends a former session whose cookies the phone %s', async (_, fail) => {
  jest.useFakeTimers();
  jest.spyOn(cookies, 'read').mockImplementation(fail);
  jest.spyOn(cookies, 'clear').mockImplementation(fail);
  startAgain();
  const asked = beginArrival().then(() => root.accountsStore.fetchAccounts(true));
  // In the second case neither cookie promise ever settles, so `asked` can only end if the wait
  // for them is given up within this time.
  await jest.advanceTimersByTimeAsync(25_000);
  await asked;
  expect(requestsOfCustomer()).toMatchObject([{ path: '/logout.json' }]);
  // One of the two is the logout. As it alone carried a session, the other went out without one.
  expect(bank.log()).toHaveLength(2);
});

test('customers get in even if the bank doesn’t answer to the end of a former session either', async () => {
  jest.useFakeTimers();
  const fail = () => new Promise<never>(() => {});
  jest.spyOn(cookies, 'read').mockImplementation(fail);
  jest.spyOn(cookies, 'clear').mockImplementation(fail);
  bank.hold('/logout.json');
  startAgain();
  const isThere = jest.fn();
  void beginArrival().then(isThere);
  // The logout is held too, so the arrival has to get by without its answer.
  await jest.advanceTimersByTimeAsync(27_000);
  expect(isThere).toHaveBeenCalled();
});
