import { AuthNavigationHelper, AuthenticationTaskCancelResult } from '@zq/authentication';
import { Modal } from '@zq/components';
import { Either, ReactNavigationHelper, storage, type ServerAnswer } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { createRootStore } from '@/app/store/RootStore';
import { connectToBank } from '../../../../sandbox/testing';
import { signInAnybody } from '../post-signin/handleSasData';
import { oobAuthenticationTask, type OobAuthenticationParameters } from './oobAuthenticationTask';

const SITE = 'https://bank.test';
const { User } = storage;
const openScreen = jest.spyOn(AuthNavigationHelper, 'navigate').mockImplementation();
const openApproval = jest.spyOn(ReactNavigationHelper, 'push');
const task = oobAuthenticationTask(SITE);
const procedure = { type_proc: 'auth_oob', priorite: 1 };

let connection: ReturnType<typeof connectToBank>;

/** A phone that the bank knows as Camille's. */
beforeEach(async () => {
  await OobSDKWrapper.checkSDK();
  connection = connectToBank();
  User.clearAll();
  OobSDKWrapper.invalidateCache();
  const seaId = connection.enrolPhone('10000001');
  User.setItem('seaId', seaId);
  User.setItem('authToken', 'token');
  globalThis.__platform!.oobProfiles = [{ seaId, status: 'ACTIVATED' }];
});

/** What the screen is given, and all that is shown over it; the customer gives this answer when the phone asks. */
const openSignIn = async (isAccepted: boolean) => {
  const shown: unknown[] = [];
  Modal.modalActionsRef = { show: ({ modalChildren }) => shown.push(modalChildren) };
  openApproval.mockClear().mockImplementation((_, parameters) => {
    const { onTransactionApproved, onTransactionRefused } = parameters as Record<
      string,
      (isRefused?: boolean) => void
    >;
    connection.answerOnPhone('10000001', isAccepted);
    return isAccepted ? onTransactionApproved() : onTransactionRefused(true);
  });
  void task.start({
    chgtnivauth: { cible: '300', courant: '0', list_proc: [procedure] },
    procedure,
    lastCanceledProcedureType: '',
  });
  await new Promise(setImmediate);
  return { ...(openScreen.mock.lastCall![1] as OobAuthenticationParameters), shown };
};

const signIn = async (isAccepted: boolean, userId = '******01') => {
  const { performAuthentication, shown } = await openSignIn(isAccepted);
  return { outcome: await performAuthentication({ userId, rememberMe: true }), shown };
};

test('signs in the customer who approves on their phone, also by the masked number', async () => {
  const { outcome } = await signIn(true);
  expect(Either.isRight(outcome)).toBe(true);
  expect(connection.log('oob_sendooba_inapp.json')[0].parameters).not.toHaveProperty('user_id');
  expect(connection.log('oob_authent.json')[0].parameters).toMatchObject({ topIdent: '1', cible: '300' });
});

test('a customer who refuses is not signed in, and needs no message', async () => {
  const { outcome, shown } = await signIn(false);
  expect(Either.isLeft(outcome)).toBe(true);
  expect(shown).toEqual([]);
});

test("somebody else's number is refused, and says so", async () => {
  const { outcome, shown } = await signIn(true, '10000002');
  expect(Either.isLeft(outcome)).toBe(true);
  expect(shown).toEqual([expect.stringContaining('indisponible')]);
});

test.each(['donnees', 'donnees.id-transaction'])(
  'reports a failure if the bank prepares an approval without its "%s"',
  async (field) => {
    connection.changeAnswer('oob_sendooba_inapp.json', { [field]: null });
    const { performAuthentication, shown } = await openSignIn(true);
    openApproval.mockImplementation((_, parameters) =>
      (parameters as { onTransactionRefused: (isRefused: boolean) => void }).onTransactionRefused(false),
    );
    const outcome = await performAuthentication({ userId: '10000001', rememberMe: true });
    expect(Either.isLeft(outcome)).toBe(true);
    expect(shown).toEqual([expect.stringContaining('indisponible')]);
  },
);

test('a customer who turns back while the bank prepares the approval is not asked for it', async () => {
  const { performAuthentication, endAuthentication, shown } = await openSignIn(true);
  const signingIn = performAuthentication({ userId: '10000001', rememberMe: true });
  endAuthentication(AuthenticationTaskCancelResult);
  expect(Either.isLeft(await signingIn)).toBe(true);
  expect(openApproval).not.toHaveBeenCalled();
  expect(shown).toEqual([]);
});

test.each([
  ['ready', () => {}, {}, true],
  ['declared unavailable by the bank', () => {}, { unavailability_reason: 'revoked' }, false],
  ['without a device token', () => User.removeItem('authToken'), {}, false],
  ['not enrolled', () => User.removeItem('seaId'), {}, false],
  ['not activated yet', () => (globalThis.__platform!.oobProfiles![0].status = 'WAITING_CA'), {}, false],
])('a phone that is %s', async (_, prepare, trouble, isAvailable) => {
  prepare();
  expect(await task.isAvailable({ procedure: { ...procedure, ...trouble }, procListSize: 1 })).toBe(
    isAvailable,
  );
});

test('is open to the owner of a phone that somebody else has used, until the bank names who signs in', async () => {
  createRootStore();
  User.setItem('seaIdOwner', 'camille');
  User.setItem('idStat', 'baptiste');
  const isAvailable = () => task.isAvailable({ procedure, procListSize: 1 });
  expect(await isAvailable()).toBe(false);
  await signInAnybody(async () => {
    expect(await isAvailable()).toBe(true);
    expect(Either.isRight((await signIn(true)).outcome)).toBe(true);
    return Either.right({} as ServerAnswer);
  });
});
