import type { ServerAnswer, StepUpDemand, StepUpProcedure } from '@zq/core';
import { AuthenticationQueueManager } from './AuthenticationQueueManager';
import { AuthenticationTaskManager } from './AuthenticationTaskManager';
import {
  AuthenticationTaskCancelResult as CANCELED,
  CanceledAuthentError,
  type AuthenticationResult,
} from './task';

const signedIn = { commun: { statut: 'OK' }, donnees: {} } as ServerAnswer;

/** What a task was asked, and the way to end it as its screen would. */
type Screen = { type_proc: string; after: string; end: (result: AuthenticationResult) => void };
let screens: Screen[] = [];
let ends: [string, string, AuthenticationResult][] = [];

const register = (type_proc: string, isAvailable = true) =>
  AuthenticationTaskManager.registerAuthenticationTask(type_proc, {
    type_proc,
    isAvailable: async () => isAvailable,
    start: ({ lastCanceledProcedureType }) =>
      new Promise((end) => {
        screens.push({ type_proc, after: lastCanceledProcedureType, end });
      }),
  });

const demand = (...procedures: [string, number][]): StepUpDemand => ({
  cible: '300',
  courant: '0',
  list_proc: procedures.map(([type_proc, priorite]): StepUpProcedure => ({ type_proc, priorite })),
});

const ask = (chgtnivauth = demand(['code', 1]), isAuthResponse = false) =>
  AuthenticationQueueManager.handleChgNivAuth({ chgtnivauth, isAuthResponse });

/** Lets everything run that waits for nothing but the script. */
const settle = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(() => {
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

it('tries the available procedures in the order of the bank until one is not left', async () => {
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
  expect(ends).toEqual([['sms', '300', signedIn]]);
});

it('tells that a sign-in starts because the level is too low, before its first screen', async () => {
  const heard: [string, number][] = [];
  AuthenticationTaskManager.addAuthenticationStartingListener((cible) => heard.push([cible, screens.length]));
  void ask();
  await settle();
  AuthenticationQueueManager.clearRecovery();
  void AuthenticationQueueManager.handleChgNivAuth({
    chgtnivauth: demand(['code', 1]),
    chgtnivauthReason: 'niv_auth_insuff',
  });
  await settle();
  expect(heard).toEqual([['300', 1]]);
});

it('fails when every procedure was left, and starts anew at the next demand', async () => {
  const answer = ask();
  await settle();
  screens[0]?.end(CANCELED);

  expect(await answer).toBe(false);
  expect(ends).toEqual([['code', '300', expect.any(CanceledAuthentError)]]);

  AuthenticationQueueManager.noteAct();
  const retry = ask();
  await settle();
  screens[1]?.end(signedIn);
  expect(await retry).toBe(true);
});

it('rejects when no offered procedure is available', async () => {
  await expect(ask(demand(['unknown', 2], ['fingerprint', 1]))).rejects.toThrow(
    'No authentication procedure available : ' +
      '[{"type_proc":"fingerprint","priorite":1},{"type_proc":"unknown","priorite":2}]',
  );
});

it('never takes a refusal for a success, even one that carries an envelope', async () => {
  const refusal = Object.assign(new Error('refused'), signedIn);
  const answer = ask();
  await settle();
  screens[0]?.end(refusal);

  expect(await answer).toBe(false);
  expect(ends).toEqual([['code', '300', refusal]]);
});

it.each([
  ['succeeds', signedIn, [true, true, true]],
  ['fails: the others may ask again', new Error('refused'), [false, true, true]],
  ['is left: nobody asks the customer again', CANCELED, [false, false, false]],
])('asks once for all demands that meet; it %s', async (_, result, outcome) => {
  const answers = [ask(), ask(), ask()];
  await settle();
  expect(screens).toHaveLength(1);
  screens[0]?.end(result as AuthenticationResult);

  expect(await Promise.all(answers)).toEqual(outcome);
  expect(screens).toHaveLength(1);
});

describe('when all demands are given up from outside', () => {
  it('fails them at once, and keeps the lock of a newer demand when the old screen ends late', async () => {
    const old = [ask(), ask()];
    await settle();
    AuthenticationQueueManager.clearRecovery();
    const newer = ask();
    expect(await Promise.all(old)).toEqual([false, false]);
    await settle();
    screens[0]?.end(signedIn);
    await settle();
    expect(ends).toEqual([['code', '300', signedIn]]);

    const behind = ask();
    await settle();
    expect(screens).toHaveLength(2);
    screens[1]?.end(signedIn);
    expect(await Promise.all([newer, behind])).toEqual([true, true]);
  });

  it('opens no further sign-in screen when the customer then leaves the old one', async () => {
    const old = ask(demand(['code', 1], ['sms', 2]));
    await settle();
    AuthenticationQueueManager.clearRecovery();
    const newer = ask();
    const behind = ask();
    screens[0]?.end(CANCELED);
    await settle();

    expect(await old).toBe(false);
    expect(screens.map(({ type_proc }) => type_proc)).toEqual(['code', 'code']);
    screens[1]?.end(signedIn);
    expect(await Promise.all([newer, behind])).toEqual([true, true]);
  });
});

it('asks for a further step inside a sign-in, and leaves that sign-in alone when the step is left', async () => {
  const outer = ask(demand(['code', 1]));
  await settle();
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

it('opens no sign-in by itself after one that was given up, until the customer asks for something', async () => {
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
  expect(await ask(demand(['token', 1], ['code', 2]))).toBe(true);
  expect(screens).toHaveLength(1);

  AuthenticationQueueManager.noteAct();
  void ask();
  await settle();
  expect(screens).toHaveLength(2);
});
