/*
 * Sends demands to `AuthenticationQueueManager` and checks which screens open and what each
 * request hears. The procedures are fakes: starting one adds an entry to `screens`, and it stays
 * pending until the test calls `end` with a result. A test usually asks, lets the promises run
 * with `settle`, then ends screens by their index. Both interceptors write to `ends`, so it shows
 * what was reported for each run. The managers are static and outlive a test, so `beforeEach`
 * resets them.
 */
import { waitFor } from '@testing-library/react-native';
import type { ServerAnswer, StepUpDemand, StepUpProcedure } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { AuthenticationQueueManager } from './AuthenticationQueueManager';
import { AuthenticationTaskManager } from './AuthenticationTaskManager';
import {
  AuthenticationTaskCancelResult as CANCELED,
  CanceledAuthentError,
  type AuthenticationResult,
} from './task';

const signedIn = { commun: { statut: 'OK' }, donnees: {} } as ServerAnswer;

/** Open screen of a procedure. `after` is the procedure that was cancelled before it, and `end` ends it. */
type Screen = { type_proc: string; after: string; end: (result: AuthenticationResult) => void };
let screens: Screen[] = [];
let ends: [string, string, AuthenticationResult][] = [];

const register = (type_proc: string, isAvailable = true) =>
  AuthenticationTaskManager.registerAuthenticationTask(type_proc, {
    type_proc,
    isAvailable: async () => isAvailable,
    start: ({ lastCanceledProcedureType }) =>
      new Promise((end) => {
        // `end` is the promise's own `resolve`, so a test decides when the procedure finishes,
        // even long after its sign-in was given up.
        screens.push({ type_proc, after: lastCanceledProcedureType, end });
      }),
  });

const demand = (...procedures: [string, number][]): StepUpDemand => ({
  cible: '300',
  courant: '0',
  list_proc: procedures.map(([type_proc, priorite]): StepUpProcedure => ({ type_proc, priorite })),
});

/**
 * The result tells the request whether it should be sent again. `isAuthResponse` marks a demand
 * that arises inside a running sign-in.
 */
const ask = (chgtnivauth = demand(['code', 1]), isAuthResponse = false) =>
  AuthenticationQueueManager.handleChgNivAuth({ chgtnivauth, isAuthResponse });

/** Waits until all promises that don't depend on a screen have resolved. */
const settle = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(() => {
  // Some tests leave a screen open. Without this call, the first demand of the next test could
  // wait for that old sign-in instead of opening its own.
  AuthenticationQueueManager.clearRecovery();
  screens = [];
  ends = [];
  register('code');
  register('sms');
  register('fingerprint', false);
  const remember = (...end: (typeof ends)[number]) => void ends.push(end);
  AuthenticationTaskManager.setAuthenticationTaskSuccessInterceptor(remember);
  AuthenticationTaskManager.setAuthenticationTaskFailureInterceptor(remember);
});

it('starts the available procedures in the bank’s order until one isn’t cancelled', async () => {
  // Sorted, this is fingerprint 0, unknown 0, code 1, sms 2, sms 2. The first two aren't
  // available, "code" is cancelled and the first "sms" succeeds, so the second never starts.
  const answer = ask(demand(['sms', 2], ['fingerprint', 0], ['unknown', 0], ['code', 1], ['sms', 2]));
  await settle();
  screens[0]?.end(CANCELED);
  await settle();
  screens[1]?.end(signedIn);

  expect(await answer).toBe(true);
  expect(screens.map(({ type_proc, after }) => [type_proc, after])).toEqual([
    ['code', ''],
    ['sms', 'code'],
  ]);
  // The cancelled "code" isn't reported, because a later procedure brought a result.
  expect(ends).toEqual([['sms', '300', signedIn]]);
});

it('starts another procedure if a module of the phone stays silent, and reports the module', async () => {
  const recordError = jest.spyOn(crashlytics, 'recordError');
  AuthenticationTaskManager.registerAuthenticationTask('fingerprint', {
    type_proc: 'fingerprint',
    module: { name: 'The sensor', limitInMs: 10 },
    // Never settles, so only the limit of 10 ms lets the run go on.
    isAvailable: () => new Promise(() => {}),
    start: async () => CANCELED,
  });
  void ask(demand(['fingerprint', 0], ['code', 1]));
  // `settle` would be too short here, because the module's limit runs in real time.
  await waitFor(() => expect(screens).toMatchObject([{ type_proc: 'code' }]));
  expect(recordError).toHaveBeenCalledWith(
    new Error('The sensor did not answer in time'),
    expect.any(String),
  );
});

it('notifies its listeners before the first screen if the level is too low', async () => {
  const heard: [string, number][] = [];
  AuthenticationTaskManager.addAuthenticationStartingListener((cible) => heard.push([cible, screens.length]));
  void ask();
  await settle();
  // Gives up the first sign-in, so that the second demand starts a run of its own instead of
  // waiting.
  AuthenticationQueueManager.clearRecovery();
  void AuthenticationQueueManager.handleChgNivAuth({
    chgtnivauth: demand(['code', 1]),
    chgtnivauthReason: 'niv_auth_insuff',
  });
  await settle();
  // The first demand has no reason, so it isn't heard. The 1 is the screen of that first demand:
  // the listener ran before the second screen was added.
  expect(heard).toEqual([['300', 1]]);
});

it('fails once every procedure was cancelled, and starts again at the next demand', async () => {
  const answer = ask();
  await settle();
  screens[0]?.end(CANCELED);

  expect(await answer).toBe(false);
  // The interceptor gets an error, although the run itself resolves with "CANCELED".
  expect(ends).toEqual([['code', '300', expect.any(CanceledAuthentError)]]);

  // Without an act, the retry would fail with no screen, because the customer has just given up a
  // sign-in.
  AuthenticationQueueManager.noteAct();
  const retry = ask();
  await settle();
  screens[1]?.end(signedIn);
  expect(await retry).toBe(true);
});

it('rejects when no offered procedure is available', async () => {
  // The message lists the procedures by priority, not in the order of the demand.
  await expect(ask(demand(['unknown', 2], ['fingerprint', 1]))).rejects.toThrow(
    'No authentication procedure available : ' +
      '[{"type_proc":"fingerprint","priorite":1},{"type_proc":"unknown","priorite":2}]',
  );
});

it('treats an error as a failure even if it has the fields of a success', async () => {
  // Carries the fields of `signedIn`, so only the `instanceof Error` check in
  // `isSuccessfulAuthentication` tells it from a success.
  const refusal = Object.assign(new Error('refused'), signedIn);
  const answer = ask();
  await settle();
  screens[0]?.end(refusal);

  expect(await answer).toBe(false);
  expect(ends).toEqual([['code', '300', refusal]]);
});

// The outcomes are in the order of the requests, and the first request is the one that started the
// sign-in. After a failure only that one gets false. The others get true, which sends them again,
// so that they can meet a new demand.
it.each([
  ['repeats all requests if it succeeds', signedIn, [true, true, true]],
  ['lets the other requests try again if it fails', new Error('refused'), [false, true, true]],
  ['fails all requests if the customer leaves it', CANCELED, [false, false, false]],
])('one sign-in for several demands %s', async (_, result, outcome) => {
  const answers = [ask(), ask(), ask()];
  await settle();
  expect(screens).toHaveLength(1);
  screens[0]?.end(result as AuthenticationResult);

  expect(await Promise.all(answers)).toEqual(outcome);
  expect(screens).toHaveLength(1);
});

const askForPage = (chgtnivauth = demand(['code', 1])) =>
  AuthenticationQueueManager.handleChgNivAuth({ chgtnivauth, isOfPage: true });

// Unlike a waiting request, a waiting page gets false after a failure: true must mean to it that
// the customer has signed in.
it.each([
  ['that the customer has signed in if it succeeds', signedIn, true],
  ['of no sign-in if it fails', new Error('refused'), false],
  ['of no sign-in if the customer leaves it', CANCELED, false],
])('a page that waits for a sign-in of the application hears %s', async (_, result, isSignedIn) => {
  const answers = [ask(), askForPage()];
  await settle();
  expect(screens).toHaveLength(1);
  screens[0]?.end(result as AuthenticationResult);
  expect(await Promise.all(answers)).toEqual([isSignedIn, isSignedIn]);
  expect(screens).toHaveLength(1);
});

it('a request waits for the sign-in that a page has asked for', async () => {
  const answers = [askForPage(), ask()];
  await settle();
  expect(screens).toHaveLength(1);
  screens[0]?.end(signedIn);
  expect(await Promise.all(answers)).toEqual([true, true]);
});

it('a page doesn’t wait for a sign-in that can’t reach its level', async () => {
  // This sign-in leads to level 100 only, while the page needs 300. The page therefore opens the
  // second screen once the first has ended.
  const balance = ask({ ...demand(['code', 1]), cible: '100' });
  await settle();
  const page = askForPage();
  await settle();
  screens[0]?.end(signedIn);
  expect(await balance).toBe(true);

  // A third sign-in would replace the page's.
  const request = ask();
  await settle();
  expect(screens).toHaveLength(2);
  screens[1]?.end(signedIn);
  expect(await Promise.all([page, request])).toEqual([true, true]);
});

describe('after `clearRecovery` has given up all demands', () => {
  it('their requests fail at once, and a late end of the old screen doesn’t end the newer sign-in', async () => {
    const old = [ask(), ask()];
    await settle();
    AuthenticationQueueManager.clearRecovery();
    const newer = ask();
    // Nobody has ended the old screen yet, so these answers come from `clearRecovery` alone.
    expect(await Promise.all(old)).toEqual([false, false]);
    await settle();
    screens[0]?.end(signedIn);
    await settle();
    // The old procedure was still running, so its late result reaches the interceptor, though its
    // request has long failed.
    expect(ends).toEqual([['code', '300', signedIn]]);

    // Joins the newer sign-in without a third screen, which shows that the late end left it open.
    const behind = ask();
    await settle();
    expect(screens).toHaveLength(2);
    screens[1]?.end(signedIn);
    expect(await Promise.all([newer, behind])).toEqual([true, true]);
  });

  it('no further sign-in screen opens when the customer leaves the old one', async () => {
    const old = ask(demand(['code', 1], ['sms', 2]));
    await settle();
    AuthenticationQueueManager.clearRecovery();
    const newer = ask();
    const behind = ask();
    screens[0]?.end(CANCELED);
    await settle();

    expect(await old).toBe(false);
    // The second "code" belongs to the newer demand. The old run stopped before "sms", because its
    // signal was aborted.
    expect(screens.map(({ type_proc }) => type_proc)).toEqual(['code', 'code']);
    screens[1]?.end(signedIn);
    expect(await Promise.all([newer, behind])).toEqual([true, true]);
  });
});

it('a sign-in goes on if the customer leaves a further step inside it', async () => {
  const outer = ask(demand(['code', 1]));
  await settle();
  // Opens its own screen at once. If it waited for the outer sign-in, neither could end, as the
  // outer one needs this step first.
  const inner = ask(demand(['sms', 1]), true);
  await settle();
  screens[1]?.end(CANCELED);
  expect(await inner).toBe(false);

  const behind = ask();
  await settle();
  expect(screens).toHaveLength(2);
  screens[0]?.end(signedIn);
  expect(await Promise.all([outer, behind])).toEqual([true, true]);
});

it('opens no sign-in by itself after one that was given up, until the customer presses something', async () => {
  AuthenticationTaskManager.registerAuthenticationTask('token', {
    type_proc: 'token',
    isSilent: true,
    isAvailable: async () => true,
    start: async () => signedIn,
  });
  const answer = ask();
  await settle();
  screens[0]?.end(CANCELED);
  expect(await answer).toBe(false);

  expect(await ask()).toBe(false);
  // The silent "token" comes first and succeeds, so the request may go on although no screen is
  // allowed.
  expect(await ask(demand(['token', 1], ['code', 2]))).toBe(true);
  expect(screens).toHaveLength(1);

  AuthenticationQueueManager.noteAct();
  void ask();
  await settle();
  expect(screens).toHaveLength(2);
});

it('opens no sign-in for a request of the application itself, but still for the customer’s beside it', async () => {
  // Not awaited yet, so that the customer's demand arrives while this one is still being handled.
  const unasked = AuthenticationQueueManager.handleChgNivAuth({
    chgtnivauth: demand(['code', 1]),
    mayOpenScreen: false,
  });
  const asked = ask();
  // The customer's request gets true although nobody has signed in. It only means that the request
  // is sent again.
  expect([await unasked, await asked]).toEqual([false, true]);
  expect(screens).toHaveLength(0);

  // The customer's request is sent again, and meets the same demand.
  void ask();
  await settle();
  expect(screens).toHaveLength(1);
});
