/*
 * Runs the sign-in by approval against a simulated bank, on a phone enrolled for one customer.
 * `openSignIn` starts the task and replaces the approval screen with an immediate answer; the
 * tests then call `performAuthentication` as the sign-in screen would. Besides the outcome, they
 * check `shown`, the messages given to the modal, because a customer must not see an error that is
 * no news to them.
 */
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

/** Prepares a phone that is Camille's authenticator. */
beforeEach(async () => {
  await OobSDKWrapper.checkSDK();
  connection = connectToBank();
  User.clearAll();
  // The wrapper's cache outlives a test, so profiles read in the previous one could otherwise
  // answer here.
  OobSDKWrapper.invalidateCache();
  const seaId = connection.enrolPhone('10000001');
  User.setItem('seaId', seaId);
  User.setItem('authToken', 'token');
  // The same `seaId` must be in the storage and in the SDK's profiles, or the phone doesn't count
  // as this customer's authenticator.
  globalThis.__platform!.oobProfiles = [{ seaId, status: 'ACTIVATED' }];
});

/**
 * Opens the sign-in screen. Returns its parameters and the messages shown. The customer accepts or
 * refuses when the phone asks.
 */
const openSignIn = async (isAccepted: boolean) => {
  const shown: unknown[] = [];
  Modal.modalActionsRef = { show: ({ modalChildren }) => shown.push(modalChildren) };
  openApproval.mockClear().mockImplementation((_, parameters) => {
    const { onTransactionApproved, onTransactionRefused } = parameters as Record<
      string,
      (isRefused?: boolean) => void
    >;
    // The bank must know the answer before the callback runs, because the task then sends the
    // sign-in and the bank decides by that answer.
    connection.answerOnPhone('10000001', isAccepted);
    return isAccepted ? onTransactionApproved() : onTransactionRefused(true);
  });
  void task.start({
    chgtnivauth: { cible: '300', courant: '0', list_proc: [procedure] },
    procedure,
    lastCanceledProcedureType: '',
  });
  // `start` awaits `canApproveSignIn` before it opens the screen. Without this pause, `lastCall`
  // would be missing or belong to an earlier test.
  await new Promise(setImmediate);
  // `shown` is the very array that the modal fills, so it also receives messages that appear after
  // this return.
  return { ...(openScreen.mock.lastCall![1] as OobAuthenticationParameters), shown };
};

/**
 * The default is a masked number. It fails `isUserIdValid`, so the task asks for the approval
 * without a `user_id`.
 */
const signIn = async (isAccepted: boolean, userId = '******01') => {
  const { performAuthentication, shown } = await openSignIn(isAccepted);
  return { outcome: await performAuthentication({ userId, rememberMe: true }), shown };
};

test('signs in a customer who approves on their phone, even with a masked number', async () => {
  const { outcome } = await signIn(true);
  expect(Either.isRight(outcome)).toBe(true);
  expect(connection.log('oob_sendooba_inapp.json')[0].parameters).not.toHaveProperty('user_id');
  expect(connection.log('oob_authent.json')[0].parameters).toMatchObject({ topIdent: '1', cible: '300' });
});

// The task sends the sign-in even after a refusal. The bank's error then comes back without
// passing through `fail`, which would show it.
test('a customer who refuses is not signed in, and sees no message', async () => {
  const { outcome, shown } = await signIn(false);
  expect(Either.isLeft(outcome)).toBe(true);
  expect(shown).toEqual([]);
});

test('shows an error if the number belongs to another customer', async () => {
  // The phone is enrolled for 10000001, so this number doesn't match its authenticator.
  const { outcome, shown } = await signIn(true, '10000002');
  expect(Either.isLeft(outcome)).toBe(true);
  expect(shown).toEqual([expect.stringContaining('indisponible')]);
});

test.each(['donnees', 'donnees.id-transaction'])(
  'leaves the message to the approval if the bank prepares it without its "%s"',
  async (field) => {
    // Either way the task has no transaction number, yet it still opens the approval, which
    // reports the failure itself.
    connection.changeAnswer('oob_sendooba_inapp.json', { [field]: null });
    const { performAuthentication, shown } = await openSignIn(true);
    // Replaces the answer that `openSignIn` has just set, so it must come after that call. `false`
    // stands for an approval that failed, not one that the customer refused.
    openApproval.mockImplementation((_, parameters) =>
      (parameters as { onTransactionRefused: (isRefused: boolean) => void }).onTransactionRefused(false),
    );
    const outcome = await performAuthentication({ userId: '10000001', rememberMe: true });
    expect(Either.isLeft(outcome)).toBe(true);
    expect(shown).toEqual([]);
  },
);

test('asks for no approval if the customer leaves while the bank prepares it', async () => {
  const { performAuthentication, endAuthentication, shown } = await openSignIn(true);
  // Not awaited, so that the customer leaves while the request to the bank is still under way.
  const signingIn = performAuthentication({ userId: '10000001', rememberMe: true });
  endAuthentication(AuthenticationTaskCancelResult);
  expect(Either.isLeft(await signingIn)).toBe(true);
  expect(openApproval).not.toHaveBeenCalled();
  expect(shown).toEqual([]);
});

// Each row changes one thing in the working phone of `beforeEach`: `prepare` alters the storage,
// the SDK or its server, and `trouble` is merged into the procedure.
test.each<[string, () => unknown, object, boolean]>([
  ['is available on an activated phone', () => {}, {}, true],
  ['is not available if the bank says so', () => {}, { unavailability_reason: 'revoked' }, false],
  ['is not available without a device token', () => User.removeItem('authToken'), {}, false],
  ['is not available on a phone without an authenticator', () => User.removeItem('seaId'), {}, false],
  [
    'is not available while the server of the SDK is down, even if the phone was active before',
    async () => {
      // Reads an active profile first, so that a check which fell back on earlier knowledge would
      // wrongly answer `true`.
      expect(await OobSDKWrapper.isCurrentProfileActivated()).toBe(true);
      OobSDKWrapper.expireCache();
      connection.fail('/oobDevice/profiles');
    },
    {},
    false,
  ],
  [
    'is not available before the activation',
    () => (globalThis.__platform!.oobProfiles![0].status = 'WAITING_CA'),
    {},
    false,
  ],
])('%s', async (_, prepare, trouble, isAvailable) => {
  await prepare();
  expect(await task.isAvailable({ procedure: { ...procedure, ...trouble }, procListSize: 1 })).toBe(
    isAvailable,
  );
});

test('is available to the owner of a phone that another customer has used, until the bank names who signs in', async () => {
  createRootStore();
  User.setItem('seaIdOwner', 'camille');
  User.setItem('idStat', 'baptiste');
  const isAvailable = () => task.isAvailable({ procedure, procListSize: 1 });
  // The customer still counts as named, so `findSeaID` takes the stored identifier, which is of no
  // use to the owner here. Within `signInAnybody` nobody is named yet, and it takes the owner's.
  expect(await isAvailable()).toBe(false);
  await signInAnybody(async () => {
    expect(await isAvailable()).toBe(true);
    expect(Either.isRight((await signIn(true)).outcome)).toBe(true);
    return Either.right({} as ServerAnswer);
  });
});
