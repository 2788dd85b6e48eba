/*
 * Runs the biometric task against a simulated bank, with the stored data and the sensor's answer
 * as inputs. No screen is rendered: `signIn` starts the task, takes the parameters passed to the
 * mocked navigation and calls `performAuthentication` itself. After a failure, `stored` shows what
 * the task has kept, because the kind of error decides what is deleted.
 */
import { AuthNavigationHelper } from '@zq/authentication';
import { Either, storage } from '@zq/core';
import { connectToBank } from '../../../../sandbox/testing';
import { BiometricApi } from '../biometric/BiometricApi';
import {
  biometricAuthenticationTask,
  type BiometricAuthenticationParameters,
} from './biometricAuthenticationTask';

const { User } = storage;
const openScreen = jest.spyOn(AuthNavigationHelper, 'navigate').mockImplementation();
const task = biometricAuthenticationTask('https://bank.test');
const procedure = { type_proc: 'authbio', priorite: 1 };
const isAvailable = () => task.isAvailable({ procedure, procListSize: 1 });

let connection: ReturnType<typeof connectToBank>;

/** Prepares a phone with the customer's consent to biometrics, and a valid key. */
beforeEach(async () => {
  connection = connectToBank();
  const { world } = connection.bank;
  // Must come before the items below are stored, or it would delete them too.
  User.clearAll();
  globalThis.__platform!.biometricSensor = { type: 'ANDROID_BIOMETRIC', answer: 'recognised' };
  const consent = connection.agreeToBiometrics('10000001');
  User.setItem('jetonPDC', consent);
  User.setItem('idProfileBio', 'profile');
  await BiometricApi.saveTokenBioDatas(world.deviceKeys.renew(world.customer('10000001')!, consent));
});

const signIn = async () => {
  // Not awaited, and the next line reads the call at once. This works only while `start` opens the
  // screen synchronously.
  void task.start({
    chgtnivauth: { cible: '300', courant: '0', list_proc: [procedure] },
    procedure,
    lastCanceledProcedureType: '',
  });
  const { performAuthentication } = openScreen.mock.lastCall![1] as BiometricAuthenticationParameters;
  const outcome = await performAuthentication();
  return Either.isLeft(outcome) ? outcome.left.name : outcome.right.commun.statut;
};

const stored = () => ({
  consent: User.getItem('jetonPDC') !== null,
  token: User.getItem('tokenBioMetaData') !== null,
});

test('signs in with the key that the phone releases to its owner', async () => {
  expect(await isAvailable()).toBe(true);
  expect(await signIn()).toBe('OK');
  const [{ parameters }] = connection.log('ktoken/authent.json');
  // The log shows a mask, so this proves that a key was sent, not which one.
  expect(parameters).toMatchObject({ op_ktoken: 'auth', cible: '300', ktoken_bio: '***' });
  // `profilId` isn't stored here, so the parameter must be absent, not empty.
  expect(parameters).not.toHaveProperty('profil_id');
});

test('signs in with a key that has no expiry date', async () => {
  // With neither an expiry date nor `idProfileBio`, the task would return a
  // `KtokenTechnicalError`; `beforeEach` has stored the latter.
  User.setItem('tokenBioMetaData', '{}');
  expect(await signIn()).toBe('OK');
});

// The last column follows from `lost` on the error. An expired token loses only itself, so the
// consent stays; an obsolete one takes the consent along; an unknown reason deletes nothing.
test.each([
  ['ktoken_revoked', 'RevokedKtokenError', { consent: true, token: false }],
  ['ktoken_invalid', 'InvalidKtokenError', { consent: true, token: false }],
  ['ktoken_expired', 'ExpiredKtokenError', { consent: true, token: false }],
  ['ktoken_obsolete', 'ObsoleteKtokenError', { consent: false, token: false }],
  ['forbidden_terminal', 'ForbiddenTerminalError', { consent: false, token: false }],
  ['forbidden_client', 'ForbiddenClientError', { consent: false, token: false }],
  ['forbidden_method', 'ForbiddenMethodError', { consent: false, token: false }],
  ['something_else', 'KtokenTechnicalError', { consent: true, token: true }],
])('the refusal "%s" is a %s, and leaves %p', async (raison, name, left) => {
  connection.refuseSignIn({ raison });
  expect(await signIn()).toBe(name);
  expect(stored()).toEqual(left);
});

// The first two codes are in `HARMLESS_CODES`. Any code outside that list makes the task delete
// the token and the consent.
test.each([
  ['cancelled', 'CancelBiometricAuthError', { consent: true, token: true }],
  ['failure', 'CancelBiometricAuthError', { consent: true, token: true }],
  ['key_invalidated', 'SecurityError', { consent: false, token: false }],
])('the answer "%s" to the prompt is a %s, and leaves %p', async (answer, name, left) => {
  globalThis.__platform!.biometricSensor!.answer = answer;
  User.setItem('profilId', 'customer');
  expect(await signIn()).toBe(name);
  expect(stored()).toEqual(left);
  // Without a key from the phone, the task returns before it sends anything.
  expect(connection.log('ktoken/authent.json')).toEqual([]);
});

test('shows no prompt if the key has expired', async () => {
  User.setItem('tokenBioMetaData', JSON.stringify({ exp_date: String(Date.now() - 1000) }));
  const prompt = jest.spyOn(BiometricApi, 'authenticate');
  expect(await signIn()).toBe('ExpiredKtokenError');
  expect(prompt).not.toHaveBeenCalled();
  // `isAvailable` doesn't compare dates. It is false here because the attempt above has deleted
  // the token.
  expect(await isAvailable()).toBe(false);
});

test('is not available if the sensor fails', async () => {
  // Consent and token are in place, so the check does reach the sensor.
  jest.spyOn(BiometricApi, 'isBiometryAvailable').mockRejectedValueOnce(new Error('no answer'));
  expect(await isAvailable()).toBe(false);
});
