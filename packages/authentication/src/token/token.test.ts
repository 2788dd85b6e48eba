/*
 * Runs the real token procedure against a simulated bank, with a mocked keypad as the next
 * procedure. Before each test the device and the bank are given the same token, so a sign-in
 * succeeds unless the test changes something. Most tests start the whole process and then look at
 * the requests, the stored data and whether the keypad was opened.
 */
import cookies from '@preeternal/react-native-cookie-manager';
import { ConsumedError, Either, isSuccessResponse, storage } from '@zq/core';
import {
  AuthenticationTaskManager,
  InscriptionObligatoireError,
  JetonAuthentService,
  tokenAuthenticationTask,
  type AuthenticationTaskContext,
} from '..';
import { SESSION_COOKIE } from '../../../../sandbox/authentication/Sessions';
import { connectToBank } from '../../../../sandbox/testing';

const TOKEN = '/sec/jeton/authent.json';
/**
 * The token comes first and the keypad second, so an opened keypad means that the token was
 * skipped or didn't help.
 */
const procedures = [
  { type_proc: 'authniv1', priorite: 1 },
  { type_proc: 'authniv2', priorite: 2 },
];
const chgtnivauth = { cible: '300', courant: '0', list_proc: procedures };
/**
 * Without an argument `prefix` is `undefined`, and the task's default of an empty string applies.
 */
const signIn = (prefix?: string) =>
  AuthenticationTaskManager.startAuthenticationProcess({ chgtnivauth: { ...chgtnivauth, prefix } });

/**
 * Cancels at once, so a process that reaches the keypad ends without a session.
 */
const openKeypad = jest.fn(async (_context: AuthenticationTaskContext) => 'CANCELED' as const);
let bank: ReturnType<typeof connectToBank>;

beforeEach(() => {
  openKeypad.mockClear();
  AuthenticationTaskManager.registerAuthenticationTask(
    'authniv1',
    tokenAuthenticationTask('https://bank.test'),
  );
  AuthenticationTaskManager.registerAuthenticationTask('authniv2', {
    type_proc: 'authniv2',
    isAvailable: async () => true,
    start: openKeypad,
  });
  bank = connectToBank();
  const customer = bank.bank.world.customer('10000001')!;
  // The bank must know the token too, or it would have no customer to sign in.
  bank.bank.world.deviceTokens.set('a token', { customer, device: 'a phone' });
  storage.User.setItem('authToken', 'a token');
  storage.User.setItem('codeEtoile', '******01');
  storage.User.setItem('cleSession', 'key');
});

it('signs in a known device without a screen, under the prefix of the demand', async () => {
  expect(isSuccessResponse(await signIn('/acces'))).toBe(true);
  expect(openKeypad).not.toHaveBeenCalled();
  // The log masks the token, so only its presence can be checked.
  expect(bank.log(TOKEN)).toEqual([
    expect.objectContaining({ path: `/acces${TOKEN}`, parameters: { cible: '300', jeton: '***' } }),
  ]);
});

it('is skipped on a device without a token', async () => {
  storage.User.removeItem('authToken');
  await signIn();
  expect(bank.log(TOKEN)).toEqual([]);
  // Empty because a skipped procedure doesn't count as canceled. After a refusal, the next test
  // finds `authniv1` here.
  expect(openKeypad.mock.lastCall?.[0].lastCanceledProcedureType).toBe('');
});

it('deletes the refused data before the keypad opens instead', async () => {
  bank.refuseSignIn({ raison: 'jeton_expire' });
  // The storage is read inside the keypad's start, since a look after the process couldn't tell
  // whether the deletion came first.
  openKeypad.mockImplementationOnce(async () => {
    expect(
      ['authToken', 'codeEtoile', 'cleSession'].map((key) => storage.User.getItem(key as 'idCle')),
    ).toEqual([null, null, null]);
    return 'CANCELED';
  });
  await signIn();
  expect(openKeypad.mock.lastCall?.[0].lastCanceledProcedureType).toBe('authniv1');
  // One expectation runs inside the mock and one after it. Without the count, the test would pass
  // even if the inner one never ran.
  expect.assertions(2);
});

it('keeps the stored data if the bank could not be reached', async () => {
  bank.fail(TOKEN);
  await signIn();
  expect(openKeypad).toHaveBeenCalledTimes(1);
  expect(storage.User.getItem('authToken')).toBe('a token');

  const outcome = await new JetonAuthentService('https://bank.test').fetch({
    cible: '300',
    jeton: 'a token',
  });
  expect(outcome).toEqual(Either.left(expect.any(ConsumedError)));
  // The technical error sits inside the `ConsumedError`, under `error`.
  expect(outcome).toMatchObject({ left: { error: { name: 'JetonTechnicalError', message: 'err_tech' } } });
});

it('opens no session and no keypad once it was given up', async () => {
  const release = bank.hold(TOKEN);
  const run = new AbortController();
  const end = AuthenticationTaskManager.startAuthenticationProcess({ chgtnivauth, signal: run.signal });
  // Gives the request time to reach the bank, so that the abort hits a sign-in under way.
  await new Promise((resolve) => setTimeout(resolve, 20));
  run.abort();
  release();
  expect(await end).toBe('CANCELED');
  expect((await cookies.getAsArray('https://bank.test')).map(({ name }) => name)).not.toContain(
    SESSION_COOKIE,
  );
  expect(openKeypad).not.toHaveBeenCalled();
});

it('ends the sign-in of a customer who must register first', async () => {
  bank.refuseSignIn({ raison: 'insc_oblig' });
  // The task returns this error instead of a cancellation, which ends the process before the
  // keypad's turn.
  expect(await signIn()).toBeInstanceOf(InscriptionObligatoireError);
  expect(openKeypad).not.toHaveBeenCalled();
});

/**
 * In the order in which the test below collects the kinds, because `toEqual` compares arrays by
 * position.
 */
const ALL = ['token', 'userInfoData', 'siData'];
it.each([
  ['jeton_expire', 'JetonExpireError', ALL],
  ['jeton_a_regenerer', 'JetonARegenererError', ALL],
  ['err_jeton', 'JetonError', ALL],
  ['tiers_desactive', 'TiersDesactiveError', ALL],
  ['err_version_app', 'VersionAppError', ALL],
  ['pas_jeton', 'PasJetonError', ['userInfoData', 'siData']],
  ['err_autres', 'JetonAuthentAutresError', ['userInfoData']],
  ['err_tech', 'JetonTechnicalError', ['userInfoData']],
  ['something new', 'JetonTechnicalError', ['userInfoData']],
  ['pas_acces_bad', 'PasAccesBadError', []],
  ['acces_bloq', 'AccesBloqueError', []],
  ['acces_susp', 'AccesSuspenduError', []],
  ['insc_oblig', 'InscriptionObligatoireError', []],
])('makes the reason "%s" a %s', (raison, name, deletes) => {
  const error = JetonAuthentService.generateError(raison);
  expect(error).toMatchObject({ name, message: raison, userFriendlyMessage: expect.stringMatching(/./) });
  // Each `&&` yields the kind or `false`, and the filter drops the latter.
  expect(
    [
      error.mustDeleteToken() && 'token',
      error.mustDeleteUserInfoData() && 'userInfoData',
      error.mustDeleteSIData() && 'siData',
    ].filter(Boolean),
  ).toEqual(deletes);
});
