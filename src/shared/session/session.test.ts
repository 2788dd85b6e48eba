/*
 * Checks what is left of a customer after their session ends in each of several ways. The tests
 * leave requests unanswered at a sandbox bank, end the session, then let the answers come and look
 * at the results, the bank's log, the cookies and the files. The store is created once, and the
 * notes about who is signed in live in the session module, so both carry over from one test to the
 * next.
 */
import { waitFor } from '@testing-library/react-native';
import { Modal } from '@zq/components';
import {
  ConsumedError,
  ENV,
  Either,
  PDF_DIR,
  RequestServiceBase,
  keepOpenAtBank,
  serviceBuilder,
} from '@zq/core';
import { cookies, crashlytics, files } from '@zq/platform';
import { setupSocle } from '@/app/setupSocle';
import { createRootStore, type RootStore } from '@/app/store/RootStore';
import { signOut } from '@/security/authentication/logout/signOut';
import { connectToBank } from '../../../sandbox/testing';
import {
  doubtCustomer,
  endFormerSession,
  forgetCustomer,
  forgetForChosen,
  handleExpiredSession,
  isCustomerDoubted,
  isNewcomerAtBank,
  isSomebodyHere,
  noteCustomer,
  noteNewcomer,
  untilSessionEnded,
} from './session';

const ACCOUNTS = '/icd/cbo/data/get-comptes-externes-authsec.json';
const OPERATIONS = '/icd/cbo/data/liste-operations-futures-sans-cdd-non-debitees-authsec.json';

/**
 * Builds the service and sends its request at once. The promise gives an Either, with failures on
 * the left.
 */
const call = (endpoint: string) => serviceBuilder.build({ method: 'GET', endpoint })();

let bank: ReturnType<typeof connectToBank>;
let root: RootStore;

beforeAll(() => {
  root = createRootStore();
  setupSocle(root);
});

beforeEach(() => {
  bank = connectToBank();
  bank.signIn('10000002');
});

test.each([
  ['an expired session', handleExpiredSession],
  ['a sign-out', () => forgetCustomer({ emptying: 'resetAfterSignOut' })],
  [
    'another customer’s sign-in',
    () => forgetCustomer({ emptying: 'resetForNewcomer', isNextSigningIn: true }),
  ],
])('after %s, no old request shows or runs again', async (_, leave) => {
  const show = jest.spyOn(Modal, 'show');
  const blocage = { isHidden: true, url: '/swm/zone-masquee.html' };
  // Only the first request is blocked, so a repeat would get through and show up as a second entry
  // in the log.
  bank.fail(OPERATIONS, { raison: 'ZONE', action: 'BLOCAGE', blocage, times: 1 });
  const held = call(OPERATIONS);
  await waitFor(() => expect(root.zoneSecuStore.hidden.isHolding).toBe(true));
  // The second kind of old request: it has reached the bank, but its answer is kept back until
  // `release`.
  const release = bank.hold(ACCOUNTS);
  const late = call(ACCOUNTS);
  await waitFor(() => expect(bank.log(ACCOUNTS)).toHaveLength(1));

  await files.write(`${PDF_DIR}/releve.pdf`, 'solde', 'utf8');
  leave();
  // `forgetCustomer` alone leaves the session at the bank open, so the test ends it there for all
  // three cases.
  bank.endSession();
  release();
  expect((await Promise.all([held, late])).map(Either.isLeft)).toEqual([true, true]);
  // One entry each: neither the blocked request nor the late one was sent again.
  expect([bank.log(OPERATIONS).length, bank.log(ACCOUNTS).length]).toEqual([1, 1]);
  expect(show).not.toHaveBeenCalled();
  // The document that they opened last has gone too.
  expect(await files.list(PDF_DIR)).toEqual([]);
});

test.each<[string, () => unknown]>([
  ['an expired session', handleExpiredSession],
  ['a sign-out', signOut],
  ['a session that nobody has opened', endFormerSession],
])('%s drops what the bank has not answered before it removes the cookies', async (_, end) => {
  const release = bank.hold(ACCOUNTS);
  const late = call(ACCOUNTS);
  await waitFor(() => expect(bank.log(ACCOUNTS)).toHaveLength(1));
  const { read } = cookies;
  const answers: unknown[] = [];
  // The first read of the cookies marks the start of their removal. The bank's answer is let
  // through at that moment, so a request that had not been dropped before would give its real
  // result here.
  jest.spyOn(cookies, 'read').mockImplementationOnce(async (url) => {
    release();
    answers.push(await late);
    return read(url);
  });
  end();
  await waitFor(() => expect(answers).toEqual([Either.left(expect.any(ConsumedError))]));
  // Keeps the removal from running on into the next test.
  await untilSessionEnded();
});

test('removes the cookies of an expired session, and records a failure to do so', async () => {
  await call(ACCOUNTS);
  await cookies.write(ENV.zqSiteBaseUrl, { name: 'TC_PRIVACY', value: '1' });
  const names = async () => (await cookies.read(ENV.zqSiteBaseUrl)).map(({ name }) => name);
  expect(await names()).toHaveLength(2);
  handleExpiredSession();
  await untilSessionEnded();
  // Of the two cookies only the one that holds no session stays.
  expect(await names()).toEqual(['TC_PRIVACY']);

  const failure = new Error('no cookies');
  const recordError = jest.spyOn(crashlytics, 'recordError');
  jest.spyOn(cookies, 'read').mockRejectedValueOnce(failure);
  handleExpiredSession();
  // Resolves despite the failed read, because `endAtBank` catches the error and records it.
  // Otherwise one failure would block whoever waits for the end of the session.
  await untilSessionEnded();
  expect(recordError).toHaveBeenCalledWith(failure, 'endAtBank');
});

test('no request uses a session that is ending, even while an approval is taken back', async () => {
  const TAKE_BACK = '/sec/oob_abortsign.json';
  const ask = serviceBuilder.build<{ n10_id_transaction: string }, unknown>({
    method: 'POST',
    endpoint: TAKE_BACK,
    fetch: (request) => RequestServiceBase.fetch(request),
  });
  // Leaves an approval open, which `endAtBank` has to take back before it clears the cookies.
  keepOpenAtBank((options) => ask({ n10_id_transaction: '1' }, options));
  const release = bank.hold(TAKE_BACK);
  handleExpiredSession();
  // Asked for after `handleExpiredSession` has returned, so it is held until the take-back and the
  // removal of the cookies are over.
  void call(ACCOUNTS);
  await waitFor(() => expect(bank.log(TAKE_BACK)).toMatchObject([{ session: expect.anything() }]));
  expect(bank.log(ACCOUNTS)).toEqual([]);
  release();
  // Once the take-back is answered the held request goes out, now without a session.
  await waitFor(() => expect(bank.log(ACCOUNTS)).toMatchObject([{ session: null }]));
});

test('a push for the customer who is signed in proves nothing about whose hands the phone is in', () => {
  noteCustomer();
  // Must follow `noteCustomer`, which resets both the doubt and the newcomer.
  doubtCustomer();
  noteNewcomer();
  forgetForChosen();
  // `forgetForChosen` only renews `departures` on the same customer, so they stay signed in and
  // doubted, and the newcomer is untouched.
  expect([isSomebodyHere(), isCustomerDoubted(), isNewcomerAtBank()]).toEqual([true, true, true]);

  // Now the customer is gone before the profile is chosen, so `forgetForChosen` finds nobody to
  // keep signed in.
  forgetCustomer();
  forgetForChosen();
  expect(isSomebodyHere()).toBe(false);
});
