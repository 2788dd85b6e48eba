/*
 * Enrols the customers of several profiles at the sandbox bank and checks the requests it has
 * logged. The flag `shouldEnrollUsersPush` in the global storage links one attempt to the next: it
 * stays true until the bank confirms, and then stops further requests. Failures must neither reach
 * the customer nor interrupt the sign-in.
 */
import { waitFor } from '@testing-library/react-native';
import { AuthenticationInterceptor, AuthenticationTaskManager } from '@zq/authentication';
import { RequestService, RequestServiceBase, storage } from '@zq/core';
import { clearAllStorage, createProfile, setupProfiles, switchToProfile } from '@zq/multi-profile';
import { engagement } from '@zq/platform';
import { connectToBank } from '../../../../sandbox/testing';
import { manageMultiProfilePushEnrollment } from './manageMultiProfilePushEnrollment';

const SITE = 'https://bank.test';
const SECURED_ID = '/peps_securedCustomId.json';
const ENROLMENT = '/peps_push_enrollment.json';
const { Global, User } = storage;

let bank: ReturnType<typeof connectToBank>;

beforeEach(() => {
  bank = connectToBank();
  bank.signIn('10000002');
  clearAllStorage();
  User.clearAll();
  Global.clearAll();
  // The characters +, / and = have a meaning of their own in queries and forms, so a missing
  // escape would change the identifier that the bank receives.
  jest.spyOn(engagement, 'getInstallationId').mockResolvedValue('a+b/c==');
});

const addCustomers = async (...identifiers: (string | undefined)[]) => {
  // The profiles are opened one after another, because `User` writes to the profile that is open
  // at that moment.
  for (const [index, identifier] of identifiers.entries()) {
    await (index === 0 ? setupProfiles(SITE) : switchToProfile(createProfile('Claire'), SITE));
    User.setItem('idStat', identifier);
  }
  bank.signIn('10000002');
};

test('enrols every customer of the device, and only once', async () => {
  await addCustomers('paul', 'claire', undefined, 'paul');
  await manageMultiProfilePushEnrollment();
  await manageMultiProfilePushEnrollment();
  // Of the four profiles, the one without an identifier is left out and the second "paul" is
  // merged with the first. The `\1` requires the same suffix for both customers. The second call
  // sends nothing, because the flag is false by then.
  expect(bank.log(ENROLMENT).map(({ parameters }) => parameters)).toEqual([
    {
      a50_osName: 'IOS',
      b64_installId: 'a+b/c==',
      b64_customIds: expect.stringMatching(/^paul@(\w+),claire@\1$/),
    },
  ]);
  expect(bank.pushRecipients()).toEqual({ 'a+b/c==': ['paul', 'claire'] });
});

test('enrols nobody on a device without stored customers', async () => {
  await manageMultiProfilePushEnrollment();
  expect(bank.log()).toEqual([]);
  // Without profiles, the function returns before it touches the flag, so a later sign-in still
  // reads the default, true.
  expect(Global.getItem('shouldEnrollUsersPush')).toBeNull();
});

test('a failure of the engagement service doesn’t stop the sign-in', async () => {
  await addCustomers('paul');
  Global.setItem('shouldEnrollUsersPush', true);
  jest.spyOn(engagement, 'getInstallationId').mockRejectedValue(new Error('no kit'));
  await expect(manageMultiProfilePushEnrollment()).resolves.toBeUndefined();
  expect(Global.getItem('shouldEnrollUsersPush')).toBe(true);
});

test('opens no sign-in if the session has ended, because the customer hasn’t asked for anything', async () => {
  const openScreen = jest.fn(async () => new Error('refused'));
  AuthenticationTaskManager.registerAuthenticationTask('authniv2', {
    type_proc: 'authniv2',
    isAvailable: async () => true,
    start: openScreen,
  });
  RequestService.registerResponseInterceptor(new AuthenticationInterceptor());
  await addCustomers('paul');
  // Holding back the first answer lets the session end exactly between the two requests of one
  // enrolment.
  const release = bank.hold(SECURED_ID);
  const enrolled = manageMultiProfilePushEnrollment();
  await waitFor(() => expect(bank.log(SECURED_ID)).toHaveLength(1));
  bank.endSession();
  release();
  await enrolled;
  await manageMultiProfilePushEnrollment();
  // The first attempt gets its token but fails at the enrolment. The second already fails at the
  // token, so it adds no enrolment: one enrolment, two token requests.
  expect([ENROLMENT, SECURED_ID].map((path) => bank.log(path).length)).toEqual([1, 2]);
  expect(openScreen).not.toHaveBeenCalled();
});

const unsecured = JSON.stringify({ commun: { statut: 'OK' }, donnees: null });
/**
 * The confirmation is compared exactly with "ok", so "OK" doesn't count.
 */
const capitals = JSON.stringify({ commun: { statut: 'OK' } });

// The last column is the number of enrolment requests: 0 if there is no token to build the
// identifiers from, 1 if the enrolment itself fails.
test.each([
  [SECURED_ID, { raison: 'err_tech' }, 0],
  [SECURED_ID, { status: 503 }, 0],
  [SECURED_ID, { body: unsecured }, 0],
  [ENROLMENT, { status: 503 }, 1],
  [ENROLMENT, { body: capitals }, 1],
])('if %s answers %j, the next sign-in tries again, without a message', async (path, fault, enrolments) => {
  const showMessage = jest.fn();
  RequestServiceBase.setErrorHandler(showMessage);
  await addCustomers('paul');
  bank.fail(path, fault);
  await manageMultiProfilePushEnrollment();
  expect(Global.getItem('shouldEnrollUsersPush')).toBe(true);
  expect(bank.log(ENROLMENT)).toHaveLength(enrolments);
  expect(showMessage).not.toHaveBeenCalled();
});
